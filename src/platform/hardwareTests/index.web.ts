export { RNQBHardwareTests } from './simulated';
