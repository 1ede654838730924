export { isInBuild } from './simulated';
