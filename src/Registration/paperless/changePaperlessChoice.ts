import { failureText } from '../consent/failureText';
import { miskelConsent } from '../miskelConsent';
import { MiskelEconsentPersistance, type PaperlessChoice } from '../miskelEconsentPersistance';

/** Stores a registered user's new choice and sends it. Answers with a text when that fails. */
export async function changePaperlessChoice(
  choice: PaperlessChoice,
  lineNumber: string | null | undefined,
): Promise<string | undefined> {
  try {
    await MiskelEconsentPersistance.setMiseklEconsent(choice);
    const { success } = (await miskelConsent(lineNumber ?? '')) || { success: false };
    return success ? undefined : failureText();
  } catch (error) {
    return failureText(error);
  }
}
