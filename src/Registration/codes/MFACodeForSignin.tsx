/*
 * Takes the code of a sign-in and completes it with the access token from the route, so goOn
 * ignores whatever the form passes to it.
 */
import { localize } from '@/localization/localize';
import type { ServiceResult } from '@/services/account/registrationResult';
import { oktaFlow } from '@/services/account/signInOkta';
import { finishAuthentication } from '../account/finishAuthentication';
import { SharedMFACodeForm } from './codeForm/SharedMFACodeForm';
import type { CodeVariantProps } from './codeVariantProps';

/** The code that completes a sign-in whose password was right. */
export function MFACodeForSignin({
  params: { providedContacts, accessToken },
  ...reports
}: CodeVariantProps<'signIn'>) {
  const goOn = async (): Promise<ServiceResult> => {
    const outcome = await oktaFlow(accessToken);
    // Leaves before finishAuthentication, which must run only after a successful flow; the form
    // gets the failure as its result.
    if (!outcome.success) return { success: false };
    await finishAuthentication('postOnboarding');
    return { success: true };
  };

  // The same contacts serve as provided and as masked ones.
  return (
    <SharedMFACodeForm
      testID="MFACodeForSignin"
      {...reports}
      formTitle={localize('TITLE')('Email Verification')}
      providedContacts={providedContacts}
      maskedContacts={providedContacts}
      onSuccess={goOn}
    />
  );
}
