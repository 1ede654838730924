export { links } from './simulated';
