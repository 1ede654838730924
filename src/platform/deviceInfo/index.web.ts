export { deviceInfo } from './simulated';
