import { DYNAMIC_LINK_HOSTS } from '@/config/environment';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { deviceInfo } from '@/platform/deviceInfo';
import { RNDynamicLinks } from '@/platform/dynamicLinks';
import { simCarrier } from '@/platform/simCarrier';

export interface DynamicLinkValues {
  /** Key of the partner carrier that the link belongs to. */
  appBranding: string;
  lineNumber?: string;
  inviteToken?: string;
}

/** The link that the app was opened or installed with. */
export function getDynamicLink(): Promise<string | undefined> {
  return new Promise((resolve, reject) => {
    RNDynamicLinks.getDynamicLink((error, link) => (error ? reject(error) : resolve(link ?? undefined)));
  });
}

/** @offered The module’s own method, unchanged. */
export const decodeUniversalLink = RNDynamicLinks.decodeUniversalLink;

export function parseDynamicLink(link: string): DynamicLinkValues | undefined {
  const { hostname, searchParams } = new URL(link);
  if (!DYNAMIC_LINK_HOSTS.includes(hostname)) return undefined;
  const appBranding = searchParams.get('appBranding');
  if (appBranding === null) return undefined;
  return {
    appBranding,
    lineNumber: searchParams.get('lineNumber') ?? undefined,
    inviteToken: searchParams.get('inviteToken') ?? undefined,
  };
}

/** The partner whose mobile network the phone's SIM belongs to. */
export async function detectCarrier(): Promise<string | null> {
  try {
    const names = [await simCarrier.getCarrierName(), await deviceInfo.getCarrier()];
    for (const [key, { networkNames }] of Object.entries(whiteLabelConfiguration.carriers)) {
      const known = networkNames?.map((name) => name.toLowerCase());
      if (known && names.some((name) => known.includes(name.toLowerCase()))) return key;
    }
    return null;
  } catch {
    return null;
  }
}
