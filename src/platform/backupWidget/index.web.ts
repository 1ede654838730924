export { BackupWidget } from './simulated';
