export { Mixpanel } from './simulated';
