export { IgnoredIssuesScreen } from './issues/IgnoredIssuesScreen';
export { IssuesScreen } from './issues/IssuesScreen';
export { AdditionalPermission } from './permissions/AdditionalPermission';
export { AdditionalPermissionRequest } from './permissions/AdditionalPermissionRequest';
export { ScanDevice } from './scan/ScanDevice';
