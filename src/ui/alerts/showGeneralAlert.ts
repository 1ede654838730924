import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { isConnectionFailure } from '@/services/account/authErrors';
import { showNetworkErrorAlert } from './showNetworkErrorAlert';

const title = localize('TITLE')('Something went wrong');
const message = localize('TITLE')(
  'We’ve encountered a system issue and cannot process this information at this time. Please try again later.',
);
const ok = localize('BUTTON')('OK');

/** For a failure that the user can do nothing about but try again, or find a better connection. */
export function showGeneralAlert(failure: unknown): void {
  if (isConnectionFailure(failure)) showNetworkErrorAlert();
  else systemAlert.alert(title, message, [{ text: ok }]);
}
