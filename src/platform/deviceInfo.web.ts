export { deviceInfo } from './phone/deviceInfo';
