export { battery } from './simulated';
