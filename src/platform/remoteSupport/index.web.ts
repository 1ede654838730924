export { QuenbySupport } from './simulated';
