export { addProtectionReportListener, ProtectionReport } from './simulated';
