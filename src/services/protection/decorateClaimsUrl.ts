import { deviceInfo } from '@/platform/deviceInfo';
import { operatingSystem } from '@/platform/operatingSystem';
import { getCarrier } from '../carrier';
import { ignore } from '../helpers/ignore';

/** Tells Jandori's claims site that the visitor comes from the app; other carriers' addresses stay as they are. */
export async function decorateClaimsUrl(url: string): Promise<string> {
  const carrier = await getCarrier().catch(ignore);
  if (carrier?.appBrandingKey !== 'jandori') return url;
  const source = `${operatingSystem}-${deviceInfo.getVersion()}`;
  return addQuery(url, `utm_source=${source}&utm_medium=app-webview&utm_campaign=quenby-webview`);
}

function addQuery(url: string, pairs: string): string {
  const end = url.includes('#') ? url.indexOf('#') : url.length;
  const address = url.slice(0, end);
  return `${address}${address.includes('?') ? '&' : '?'}${pairs}${url.slice(end)}`;
}
