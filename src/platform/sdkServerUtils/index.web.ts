export { SDKServerUtils } from './simulated';
