import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { ignore } from '@/services/helpers/ignore';
import { handleDeeplink } from '@/services/navigation/handleDeeplink';

const scheme = whiteLabelConfiguration.deepLinkSchema;

/** Leaves the signs that a link may hold, but for those that would end the value or change it. */
const encode = (value: unknown) => encodeURI(String(value)).replace(/[&=#+?]/g, encodeURIComponent);

/** Opens a link of this app, with the plain values among the parameters. An empty path leads to the fallback. */
export function openPath(path: string, fallback: string, parameters: object = {}): void {
  const query = Object.entries(parameters)
    .filter(([, value]) => ['string', 'number', 'boolean'].includes(typeof value))
    .map(([name, value]) => `${encode(name)}=${encode(value)}`)
    .join('&');
  const link = path && scheme + encode(path) + (query && `?${query}`);
  handleDeeplink(link, scheme + fallback).catch(ignore);
}
