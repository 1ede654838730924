export { QuenbySdk } from './simulated';
