import { localize } from '@/localization/localize';
import { showBlockingAlert } from './showBlockingAlert';

const title = localize('TITLE')('A Network Error Occurred');
const message = localize('LABEL')('Please check your internet connection and try again.');

export const showNetworkErrorAlert = (): void => showBlockingAlert(title, message, { text: 'OK' });
