export { RNQuenbyDeviceId } from './simulated';
