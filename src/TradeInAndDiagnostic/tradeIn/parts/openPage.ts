import { DropOffStores } from '@/config/deviceKinds';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { ignore } from '@/services/helpers/ignore';
import { openWebUrl } from '@/ui/web/openWebUrl';

/** Ends when the page is closed; at once when the tenant has no such page, or it can't be opened. */
export async function openPage(url: string | undefined): Promise<void> {
  if (url) await openWebUrl(url).catch(ignore);
}

export const locatorOf = (store: DropOffStores) =>
  store === DropOffStores.RuvaloStore
    ? whiteLabelConfiguration.postLocationUrl
    : whiteLabelConfiguration.storeLocationUrl;
