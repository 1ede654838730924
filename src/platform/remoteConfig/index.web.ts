export { remoteConfig } from './simulated';
