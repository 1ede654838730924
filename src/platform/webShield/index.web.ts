export { WebShield } from './simulated';
