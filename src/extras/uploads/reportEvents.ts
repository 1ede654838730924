/*
 * Offers a subscribe function for each of the native report events it names. subscribeTo takes the
 * event's name first and the handler later, so the handler is typed by that event's payload.
 * Callers get back whatever addProtectionReportListener returns.
 */
import { addProtectionReportListener, type ProtectionReportEvents } from '@/platform/protectionReport';

const subscribeTo =
  <Name extends keyof ProtectionReportEvents>(name: Name) =>
  (handler: (payload: ProtectionReportEvents[Name]) => void) =>
    addProtectionReportListener(name, handler);

export const addWifiSecurityScanListener = subscribeTo('ProtectionReportWifiSecurityScanEvent');
export const addWebSecurityScanListener = subscribeTo('ProtectionReportWebSecurityScanEvent');
export const addCachedEventsListener = subscribeTo('ProtectionReportCachedEvent');
export const addBackupProtectionReportListener = subscribeTo('ProtectionReportBackupEvent');
/** @offered Each event of the module has its subscription. */
export const addAntivirusScanListener = subscribeTo('ProtectionReportAntivirusScanEvent');
