/*
 * Turns both ways of failing, a declined request and a thrown error, into a text for the caller,
 * and confirms a sent code with an alert.
 */
import { localize } from '@/localization/localize';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { explainFailure } from './failures';
import { startPasswordReset } from './passwordReset';

const notSent = localize('LABEL')('Failed to send new code, please try again');

/** Has another code sent. The answer is what went wrong, if anything did. */
export async function sendNewCode(email: string, appBrandingKey: string): Promise<string | undefined> {
  try {
    if (!(await startPasswordReset(email, appBrandingKey))) return notSent;
  } catch (error) {
    // Some errors have no explanation of their own. They need the general text, since undefined
    // would tell the caller that the code was sent.
    return explainFailure(error) ?? notSent;
  }
  showBlockingAlert(localize('TITLE')('Verification Code'), localize('LABEL')('New code sent'), {
    text: localize('BUTTON')('Ok'),
    style: 'cancel',
  });
}
