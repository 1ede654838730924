import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

const title = localize('TITLE')('A Network Error Occurred');
const message = localize('LABEL')('Please check your internet connection and try again.');

export const showNetworkErrorAlert = (): void =>
  systemAlert.alert(title, message, [{ text: 'OK' }], { cancelable: false });
