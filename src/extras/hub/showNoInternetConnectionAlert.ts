/*
 * Tells the user by a system alert that there is no connection; the button has no handler, so
 * nothing is tried again.
 */
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

export const showNoInternetConnectionAlert = (): void =>
  systemAlert.alert(
    localize('TITLE')('No Internet Connection'),
    localize('LABEL')('Check your mobile data or Wi-Fi for internet connection and try again.'),
    [{ text: localize('BUTTON')('OK'), style: 'cancel' }],
    { cancelable: true },
  );
