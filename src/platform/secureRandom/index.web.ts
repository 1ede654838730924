export { RNSecureRandomNumber } from './simulated';
