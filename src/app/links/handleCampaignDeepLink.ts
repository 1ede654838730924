import { noFeatures } from '@/config/features/featureTypes';
import { storageKeys } from '@/config/storageKeys';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { handleDeeplink } from '@/diagnostics/handleDeeplink';
import { keyValueStore } from '@/platform/keyValueStore';
import { links } from '@/platform/links';
import { analytics } from '@/services/analytics/analytics';
import {
  CampaignDeepLinkTappedEvent,
  ProtectionReportNotificationTapped,
} from '@/services/analytics/campaignEvents';
import { storePromise } from '@/services/appStore';
import { consentsMissing } from '@/services/consent/consents';
import { getFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import { pathOfLink } from '../navigation/pathOfLink';
import { campaigns } from './campaignLinks';

const scheme = whiteLabelConfiguration.deepLinkSchema;

/** Opens the campaign or shortcut that launched the app, and every one that arrives later. */
export async function handleCampaignDeepLink(): Promise<() => void> {
  void links
    .getInitialURL()
    .then((link) => (link ? handleCampaign(link) : undefined))
    .catch((error: unknown) => console.error(`Unable to open campaign deeplink ${String(error)}`));
  return links.onUrl((link) => {
    handleCampaign(link).catch(ignore);
  });
}

async function handleCampaign(incoming: string): Promise<void> {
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
          isBackupSetupComplete: await isBackupSetupComplete(),
        })
      : campaign.target;
  if (!target) return;
  try {
    await handleDeeplink(encodeURI(scheme + target.path), scheme + target.fallback);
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

async function isBackupSetupComplete(): Promise<boolean> {
  return (await keyValueStore.getItem(storageKeys.backupSetupComplete)) === 'true';
}
