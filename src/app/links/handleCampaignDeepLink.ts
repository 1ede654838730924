import { links } from '@/platform/links';
import { isAndroid } from '@/platform/operatingSystem';
import { storePromise } from '@/services/appStore';
import { consentsMissing } from '@/services/consent/consents';
import { ignore } from '@/services/helpers/ignore';
import { wasLaunchLinkOpened } from '../navigation/openIncomingLinks';
import { pathOfLink } from '../navigation/pathOfLink';
import { campaignHandlers } from './campaignHandlers';
import { ownLink } from './campaignUrls';

/** Opens the campaign or shortcut that launched the app, and every one that arrives later. */
export async function handleCampaignDeepLink(): Promise<() => void> {
  void links
    .getInitialURL()
    .then((link) => (link ? handleCampaign(link, isAndroid && wasLaunchLinkOpened()) : undefined))
    .catch((error: unknown) => console.error(`Unable to open campaign deeplink in Android ${String(error)}`));
  return links.onUrl((link) => {
    handleCampaign(link).catch(ignore);
  });
}

/** Android's launch link comes seconds late: a tool that is in use by then, or was left, must not open anew. */
async function handleCampaign(incoming: string, isToolOpened = false): Promise<void> {
  if (await consentsMissing()) return;
  const store = await storePromise;
  const path = pathOfLink(encodeURI(incoming));
  if (!store.getState().registration.registered || path === undefined) return;

  const link = ownLink(path);
  const [campaignUrl = link] = link.split('?');
  await campaignHandlers.get(campaignUrl)?.({ link, campaignUrl, isToolOpened }).catch(ignore);
}
