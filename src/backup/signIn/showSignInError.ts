/*
 * Shows a failed sign-in as a system alert that can be dismissed or retried; the code is put into
 * the message, and an empty code leaves the title without a message.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

const button = localize('BUTTON');

export function showSignInError(code: string, onRetry: () => void): void {
  const message = localize('LABEL')(
    'An unexpected error has occurred {{errorCode}}. Please try again later.',
    {
      errorCode: `(Error code:${code})`,
    },
  );
  systemAlert.alert(
    localize('TITLE')('Error'),
    code ? message : '',
    [
      { text: button('Cancel'), style: 'cancel' },
      { text: button('Retry'), style: 'default', onPress: () => onRetry() },
    ],
    { cancelable: true },
  );
}
