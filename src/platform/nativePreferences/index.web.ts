export { RNKeyValueStorage } from './simulated';
