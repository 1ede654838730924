export { BackupSdk } from './simulated';
