export { simCarrier } from './simulated';
