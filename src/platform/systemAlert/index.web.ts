export { systemAlert } from './simulated';
