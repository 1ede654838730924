import { forgetContactsRestore } from './restore/contacts/contactsRun';
import { restoreDefaultSMSAppIfNecessary } from './restore/sms/smsRole';
import { keptSizes } from './storage/keptSizes';

/** What the screens remember of an account, beside the store. */
export function forgetBackupUser(): void {
  forgetContactsRestore();
  keptSizes.clear();
}

/** Nobody would tell the next user that this app is the phone's SMS app. */
export const returnSmsRole = () => restoreDefaultSMSAppIfNecessary();
