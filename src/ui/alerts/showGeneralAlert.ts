import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';

const title = localize('TITLE')('Something went wrong');
const message = localize('TITLE')(
  'We’ve encountered a system issue and cannot process this information at this time. Please try again later.',
);
const ok = localize('BUTTON')('OK');

/** For a failure that the user can do nothing about but try again. */
export const showGeneralAlert = (): void => systemAlert.alert(title, message, [{ text: ok }]);
