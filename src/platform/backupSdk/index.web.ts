export { BackupSdk } from './simulated';
export { addBackupSdkListener } from './simulatedState';
export * from './vocabulary';
