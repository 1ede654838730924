export { keyValueStore } from './simulated';
