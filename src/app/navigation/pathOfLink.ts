import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';

/** The path of a link of this app: under the tenant's scheme or, in a browser, an address of the page itself. */
export function pathOfLink(link: string): string | undefined {
  const { deepLinkSchema } = whiteLabelConfiguration;
  if (link.startsWith(deepLinkSchema)) return link.slice(deepLinkSchema.length);
  return link.startsWith('/') && !link.startsWith('//') ? link.slice(1) : undefined;
}
