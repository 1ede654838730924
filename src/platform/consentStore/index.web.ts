export { RNConsent } from './simulated';
