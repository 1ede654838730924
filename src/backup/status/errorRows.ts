/*
 * Holds the shape of an error text with its buttons, and the rows that backup and restore share. A
 * caller passes its handlers and gets back finished rows along with the two buttons, to build
 * further rows of its own from them.
 */
import { localize } from '@/localization/localize';
import type { FailureReason } from '../backupSlice';
import type { StatusButton } from './CompletedState';

export interface ErrorContent {
  title: string;
  description: string;
  buttons: StatusButton[];
  /** In place of the description while the run only waits. */
  pausedDescription?: string;
}

/**
 * Partial, so looking up a reason may give undefined, and the reader needs a fallback.
 */
export type ErrorRows = Partial<Record<FailureReason, ErrorContent>>;

const title = localize('TITLE');
const label = localize('LABEL');

/**
 * With no buttons given, the list is empty rather than undefined.
 */
export const row = (heading: string, description: string, ...buttons: StatusButton[]): ErrorContent => ({
  title: heading,
  description,
  buttons,
});

/** What a backup and a restore tell in the same words. */
export function commonErrors(
  actions: { onSettings?: () => void; onRetry?: () => void },
  pausedDescription: string,
) {
  // Handlers are optional; a caller that wants the texts alone gets buttons whose onPress is
  // undefined.
  const settings = { title: localize('BUTTON')('Settings'), onPress: actions.onSettings };
  const retry = { title: localize('BUTTON')('Retry'), onPress: actions.onRetry };
  const offline = label('No network available. Connection appears to be offline.');
  // Just the missing network has a text for waiting, added by the spread since row takes none.
  const rows: ErrorRows = {
    ACCOUNT_TEMPORARILY_UNAVAILABLE: row(
      title('Account Error'),
      label('Account temporarily unavailable. Try again later.'),
      retry,
    ),
    NO_NETWORK: { ...row(title('Network Error'), offline, settings, retry), pausedDescription },
    NO_SPACE_LEFT_ON_DEVICE: row(title('Error'), label('Not enough free space on device.'), retry),
  };
  return { settings, retry, rows };
}
