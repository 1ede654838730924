export { share } from './simulated';
