/*
 * Turns a typed contact into the parameters of the MFA options screen, or into a text that says
 * why it can't. It first asks whether the contact already has an account, and only if not does it
 * look up the masked contacts through `retrieveMfaContactMethod`. Failures of either request come
 * back as `errorText`, so a caller has one thing to test.
 */
import type { MfaOptionsScreenParams } from '@/config/routes/onboarding';
import type { MfaVerificationCode } from '@/config/schemaEnums';
import { localize } from '@/localization/localize';
import {
  checkEmailRegistrationStatusForOkta,
  checkPhoneRegistrationStatusForOkta,
} from '@/services/account/accountChecks';
import { parseAuthError } from '@/services/account/authErrors';
import { ErrorReason } from '@/services/account/errorReason';
import { digitsOrText } from '@/ui/inputs/phone/phoneNumber';
import { somethingWentWrong } from '../somethingWentWrong';
import { retrieveMfaContactMethod } from './retrieveMfaContactMethod';

/**
 * The `errorText?: undefined` on the good case lets TypeScript tell the two apart by testing
 * `errorText`.
 */
type AccountHolder = (MfaOptionsScreenParams & { errorText?: undefined }) | { errorText: string };

/** Finds the customer whom a typed contact belongs to, and who may create an account. */
export async function findAccountHolder(type: MfaVerificationCode, typed: string): Promise<AccountHolder> {
  const isEmail = type === 'EMAIL';
  // Normalized once, so the account check and the lookup ask about the same number. An email is
  // used as given, so it must come in trimmed.
  const contact = isEmail ? typed : digitsOrText(typed);
  const providedContacts = isEmail ? { email: contact } : { lineNumber: contact };
  const hasAccount = isEmail ? checkEmailRegistrationStatusForOkta : checkPhoneRegistrationStatusForOkta;
  try {
    if (await hasAccount(contact)) {
      const reason = isEmail ? ErrorReason.EmailTaken : ErrorReason.PhoneTaken;
      return { errorText: parseAuthError(reason) ?? somethingWentWrong() };
    }
  } catch {
    // A check that failed proves nothing, so it stops here instead of going on as if the contact
    // were free.
    return { errorText: somethingWentWrong() };
  }
  const found = await retrieveMfaContactMethod(providedContacts);
  if (!found.success) return { errorText: explain(found.reason) };
  const masked = found.data?.mfaContactInfo;
  if (!masked) return { errorText: somethingWentWrong() };
  // The gateway may answer null for a contact, while the route parameters use undefined for an
  // absent one.
  const maskedContacts = { email: masked.email ?? undefined, lineNumber: masked.lineNumber ?? undefined };
  return { mfaType: type, providedContacts, maskedContacts };
}

/** Some refusals of the gateway get a text that tells what to do. */
function explain(reason: string): string {
  const label = localize('LABEL');
  // The match is on the exact wording. A reason that differs by one character falls through to the
  // default and is shown as it came.
  switch (reason) {
    case 'This email does not match our records':
      return label(
        'This email does not match our records. Please try another email or the phone number option instead.',
      );
    case 'This phone number does not match our records':
      return label(
        'This phone number does not match our records. Please try another phone number or the email option instead.',
      );
    case 'This email has already been taken':
      return label('This email already exist. please login.');
    default:
      return reason;
  }
}
