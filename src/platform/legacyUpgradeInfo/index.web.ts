export { LegacyUpgradeInfo } from './simulated';
