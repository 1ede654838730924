export { Tools } from './simulated';
