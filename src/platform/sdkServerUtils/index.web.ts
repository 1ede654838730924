export { SDKServerUtils, sha256 } from './simulated';
