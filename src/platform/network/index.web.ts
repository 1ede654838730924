export { network } from './simulated';
