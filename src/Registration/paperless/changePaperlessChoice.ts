import { ignore } from '@/services/helpers/ignore';
import { failureText } from '../consent/failureText';
import { miskelConsent } from '../miskelConsent';
import { MiskelEconsentPersistance, type PaperlessChoice } from '../miskelEconsentPersistance';

/**
 * Stores a registered user's new choice and sends it. Answers with a text when that fails: then only the user sends it
 * again.
 */
export async function changePaperlessChoice(
  choice: PaperlessChoice,
  lineNumber: string | null | undefined,
): Promise<string | undefined> {
  try {
    await MiskelEconsentPersistance.setMiseklEconsent(choice);
    const { success } = (await miskelConsent(lineNumber ?? '')) || { success: false };
    if (success) return undefined;
    await MiskelEconsentPersistance.giveUpSending();
    return failureText();
  } catch (error) {
    await MiskelEconsentPersistance.giveUpSending().catch(ignore);
    return failureText(error);
  }
}
