export { FileSystem } from './simulated';
