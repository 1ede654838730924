export { RNIntercom } from './simulated';
