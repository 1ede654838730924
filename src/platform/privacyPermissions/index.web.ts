export { PrivacyPermissions } from './simulated';
