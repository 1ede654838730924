export { pickers } from './simulated';
