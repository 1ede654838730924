import { noFeatures } from '@/config/features/featureTypes';
import { linkPaths } from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { links } from '@/platform/links';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import {
  CampaignDeepLinkTappedEvent,
  ProtectionReportNotificationTapped,
} from '@/services/analytics/campaignEvents';
import { storePromise } from '@/services/appStore';
import { consentsMissing } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';
import { hasBackgroundLocation } from '@/services/permissions/hasBackgroundLocation';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { wasLaunchLinkOpened } from '../navigation/openIncomingLinks';
import { pathOfLink } from '../navigation/pathOfLink';
import { campaigns } from './campaignLinks';

const scheme = whiteLabelConfiguration.deepLinkSchema;

/** Opens the campaign or shortcut that launched the app, and every one that arrives later. */
export async function handleCampaignDeepLink(): Promise<() => void> {
  void links
    .getInitialURL()
    .then((link) => (link ? handleCampaign(link, isAndroid && wasLaunchLinkOpened()) : undefined))
    .catch((error: unknown) => console.error(`Unable to open campaign deeplink ${String(error)}`));
  return links.onUrl((link) => {
    handleCampaign(link).catch(ignore);
  });
}

/** The link table opens the Wi-Fi scan without asking for the location that it needs. */
const lacksPermission = async (path: string) =>
  path === linkPaths.wifiSecurity && !(await hasBackgroundLocation());

/** Android's launch link comes seconds late: a tool that is in use by then, or was left, must not open anew. */
async function handleCampaign(incoming: string, isToolOpened = false): Promise<void> {
  if (await consentsMissing()) return;
  const store = await storePromise;
  const link = pathOfLink(encodeURI(incoming));
  if (!store.getState().registration.registered || link === undefined) return;

  const campaign = campaigns.find(({ path }) => path === link.split('?')[0]);
  if (!campaign) return;

  const target =
    typeof campaign.target === 'function'
      ? campaign.target({
          link,
          features: await getFeatures().catch(() => noFeatures),
          isBackupSetupComplete: await BackupConfigPersistence.isBackupSetupComplete(),
        })
      : campaign.target;
  if (!target) return;
  try {
    if (!isToolOpened || (await lacksPermission(campaign.path))) {
      await handleDeeplink(encodeURI(scheme + target.path), scheme + target.fallback);
    }
  } catch (error) {
    console.error(`Unable to open campaign deeplink ${String(error)}`);
    return;
  }
  const campaignId = link.split('=')[1];
  analytics.trackEvent(
    campaign.isNotice
      ? ProtectionReportNotificationTapped()
      : CampaignDeepLinkTappedEvent(campaignId, scheme + campaign.path, target.which),
  );
}
