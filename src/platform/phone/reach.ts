import { isIOS } from '../operatingSystem';
import { facts } from './facts';

export interface LoadFailure {
  code: number;
  description: string;
}

const failures = {
  offline: isIOS
    ? { code: -1009, description: 'The Internet connection appears to be offline.' }
    : { code: -2, description: 'net::ERR_INTERNET_DISCONNECTED' },
  unreachable: isIOS
    ? { code: -1004, description: 'Could not connect to the server.' }
    : { code: -6, description: 'net::ERR_CONNECTION_REFUSED' },
};

/** The app's own server stands before the others, and says with these answers that they are gone. */
export const unreachable = (status = 200): LoadFailure | undefined =>
  status >= 502 && status <= 504 ? failures.unreachable : undefined;

const isOwnAddress = (url: string): boolean => new URL(url).origin === window.location.origin;

/** A frame never says that its page didn't load, so the page is asked for first. Nothing when it can be reached. */
export async function failureToReach(url: string): Promise<LoadFailure | undefined> {
  if (facts.get().network === 'none') return failures.offline;
  const isOwn = isOwnAddress(url);
  try {
    const { status } = await fetch(
      url,
      isOwn ? { method: 'HEAD', redirect: 'manual' } : { method: 'HEAD', mode: 'no-cors' },
    );
    return isOwn ? unreachable(status) : undefined;
  } catch {
    return failures.unreachable;
  }
}
