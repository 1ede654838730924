export { RNBiometrics } from './simulated';
