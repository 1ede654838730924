export { accessibility } from './simulated';
