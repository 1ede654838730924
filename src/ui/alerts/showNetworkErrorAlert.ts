import { localize } from '@/localization/localize';
import type { AlertButton } from '@/platform/systemAlert';
import { isUnregistered } from '@/services/appStore';
import { showBlockingAlert } from './showBlockingAlert';

const title = localize('TITLE')('A Network Error Occurred');
const message = localize('LABEL')('Please check your internet connection and try again.');

/** `others` stand before "OK". Says nothing when the answer has ended the registration: that leads to the first run. */
export function showNetworkErrorAlert(...others: AlertButton[]): void {
  if (!isUnregistered()) showBlockingAlert(title, message, ...others, { text: 'OK' });
}
