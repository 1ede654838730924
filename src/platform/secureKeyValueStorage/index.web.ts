export { RNSecureKeyValueStorage } from './simulated';
