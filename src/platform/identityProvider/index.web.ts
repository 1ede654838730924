export { identityProviderSdk } from './simulated';
