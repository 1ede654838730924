export { Whitelabel } from './simulated';
