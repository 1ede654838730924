import { isIOS } from '@/platform/operatingSystem';
import { addProtectionReportListener, type ProtectionReportEvents } from '@/platform/protectionReport';
import { storePromise } from '@/services/appStore';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import {
  sendBackupProtectionReportNow,
  sendBulkProtectionReport,
  sendWebSecurityProtectionReport,
  sendWifiSecurityProtectionReport,
} from './uploads/sendReports';

/** What can't be sent is left out of the report, and so is what happens after a sign-out. */
function upload<Name extends keyof ProtectionReportEvents>(
  name: Name,
  send: (payload: ProtectionReportEvents[Name]) => Promise<void>,
) {
  return addProtectionReportListener(name, (payload) => {
    storePromise
      .then((store) => (store.getState().registration.registered ? send(payload) : undefined))
      .catch(ignore);
  });
}

let subscriptions: { remove(): void }[] = [];

/** Uploads what the tools do, for the monthly report. However often this is called, each event is sent once. */
export async function registerProtectionReportListener(): Promise<void> {
  const { protectionReportFeature } = await getFeatures();
  if (!protectionReportFeature?.enabledPlatforms.includes(isIOS ? 'IOS' : 'ANDROID')) return;
  for (const subscription of subscriptions) subscription.remove();
  subscriptions = [
    isIOS
      ? upload('ProtectionReportWebSecurityScanEvent', ({ scannedAtInMs }) =>
          sendWebSecurityProtectionReport(String(scannedAtInMs)),
        )
      : upload('ProtectionReportCachedEvent', sendBulkProtectionReport),
    upload('ProtectionReportBackupEvent', sendBackupProtectionReportNow),
    upload('ProtectionReportWifiSecurityScanEvent', (result) =>
      sendWifiSecurityProtectionReport(result === 'Secure'),
    ),
  ];
}
