import { localize } from '@/localization/localize';
import type { AlertButton } from '@/platform/systemAlert';
import { showBlockingAlert } from './showBlockingAlert';

const title = localize('TITLE')('A Network Error Occurred');
const message = localize('LABEL')('Please check your internet connection and try again.');

/** `others` stand before "OK". */
export const showNetworkErrorAlert = (...others: AlertButton[]): void =>
  showBlockingAlert(title, message, ...others, { text: 'OK' });
