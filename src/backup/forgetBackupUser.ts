import { forgetContactsRestore } from './restore/contacts/contactsRun';
import { keptSizes } from './storage/keptSizes';

/** What the screens remember of an account, beside the store. */
export function forgetBackupUser(): void {
  forgetContactsRestore();
  keptSizes.clear();
}
