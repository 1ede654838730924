/*
 * Takes the code for a changed e-mail address and then opens the address step. The form starts
 * with the token known so far, while the next screen gets the one that goOn receives.
 */
import { localize } from '@/localization/localize';
import type { ServiceResult } from '@/services/account/registrationResult';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { SharedMFACodeForm } from './codeForm/SharedMFACodeForm';
import type { CodeVariantProps } from './codeVariantProps';

/** The code that proves an e-mail address which the customer has changed while signing up. */
export function MFACodeForRegistrationEmailUpdate({
  params: { mfaType, providedContacts, maskedContacts, address, lineNumber, email, token: knownToken },
  ...reports
}: CodeVariantProps<'registrationEmailUpdate'>) {
  const navigation = useAppNavigation();

  const goOn = async (token: string): Promise<ServiceResult> => {
    // Leaves out address2, which may be null in a complete address.
    const { address1, city, state, zip } = address;
    // With a zip of null the mode is 'input'; with all four parts there it is 'confirm'. The line
    // number is wrapped, as the address screen reads it from an object.
    navigation.navigate('OnboardingAddressScreen', {
      mode: [address1, city, state, zip].includes(null) ? 'input' : 'confirm',
      address,
      lineNumber: { lineNumber },
      email,
      token,
    });
    return { success: true };
  };

  return (
    <SharedMFACodeForm
      testID="MFACodeForRegistrationEmailUpdate"
      {...reports}
      formTitle={localize('TITLE')('Enter verification code')}
      mfaType={mfaType}
      providedContacts={providedContacts}
      maskedContacts={maskedContacts}
      customerToken={knownToken}
      onSuccess={goOn}
    />
  );
}
