/*
 * Turns events from the phone's tools into uploads for the protection report. Registration first
 * asks the features whether this platform takes part, then drops the old subscriptions and makes
 * new ones. Each listener goes through one wrapper, which looks up the registration in the store
 * at the time of the event.
 */
import { isIOS } from '@/platform/operatingSystem';
import { storePromise } from '@/services/appStore';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import {
  addBackupProtectionReportListener,
  addCachedEventsListener,
  addWebSecurityScanListener,
  addWifiSecurityScanListener,
} from './uploads/reportEvents';
import {
  sendBackupProtectionReportNow,
  sendBulkProtectionReport,
  sendWebSecurityProtectionReport,
  sendWifiSecurityProtectionReport,
} from './uploads/sendReports';

/** What can't be sent is left out of the report, and so is what happens after a sign-out. */
const uploading =
  <Payload>(send: (payload: Payload) => Promise<void>) =>
  (payload: Payload) => {
    // The promise isn't handed back, so a listener returns at once, and a failed send ends in the
    // catch rather than as an unhandled rejection.
    storePromise
      .then((store) => (store.getState().registration.registered ? send(payload) : undefined))
      .catch(ignore);
  };

const webSecurityProtectionReportForiOS = uploading((site: { scannedAtInMs: number | string }) =>
  sendWebSecurityProtectionReport(String(site.scannedAtInMs)),
);
const cachedEventsProtectionReportListener = uploading(sendBulkProtectionReport);
const backupProtectionReportListener = uploading(sendBackupProtectionReportNow);
/**
 * Only the exact text 'Secure' is sent as true; null and every other result are sent as false.
 */
const wifiSecurityProtectionReportListener = uploading((result: string | null) =>
  sendWifiSecurityProtectionReport(result === 'Secure'),
);

let subscriptions: { remove(): void }[] = [];

/** Uploads what the tools do, for the monthly report. However often this is called, each event is sent once. */
export async function registerProtectionReportListener(): Promise<void> {
  const { protectionReportFeature } = await getFeatures();
  if (!protectionReportFeature?.enabledPlatforms.includes(isIOS ? 'IOS' : 'ANDROID')) return;
  // No await comes between here and the new list, so two overlapping calls can't both leave their
  // subscriptions in place.
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [
    isIOS
      ? addWebSecurityScanListener(webSecurityProtectionReportForiOS)
      : addCachedEventsListener(cachedEventsProtectionReportListener),
    addBackupProtectionReportListener(backupProtectionReportListener),
    addWifiSecurityScanListener(wifiSecurityProtectionReportListener),
  ];
}
