export { hardwareBack } from './simulated';
