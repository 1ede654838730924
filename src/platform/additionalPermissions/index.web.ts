export { AdditionalPermissions } from './simulated';
