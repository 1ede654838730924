export { network } from './phone/network';
