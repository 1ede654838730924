/*
 * Takes the code of a new sign-up and decides where it goes on. The shared form hands the token to
 * goOn, which fetches the customer's contacts and asks the carrier's settings whether they have to
 * be confirmed first. If so, the contact screen opens, otherwise the password screen.
 */
import { localize } from '@/localization/localize';
import { customerContactInfo } from '@/services/account/customerContactInfo';
import { cacheYorvaneCustomerInfo } from '@/services/account/customerInfo';
import type { ServiceResult } from '@/services/account/registrationResult';
import { getCarrier } from '@/services/carrier';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useNoHardwareBack } from '@/ui/navigation/useNoHardwareBack';
import { SharedMFACodeForm } from './codeForm/SharedMFACodeForm';
import type { CodeVariantProps } from './codeVariantProps';

/** The code that starts a new account. */
export function MFACodeForRegistration({
  params: { mfaType, providedContacts, maskedContacts },
  ...reports
}: CodeVariantProps<'register'>) {
  const navigation = useAppNavigation();
  useNoHardwareBack();

  // Reports nothing but success; a failed call in here rejects, which is left to the form.
  const goOn = async (token: string): Promise<ServiceResult> => {
    const contact = await customerContactInfo(token);
    const { registration } = await getCarrier();
    if (registration.requireCustomerContactInfo) {
      const customerInfo = { ...contact, token };
      // Awaited, so the details are cached before the contact screen opens.
      await cacheYorvaneCustomerInfo(customerInfo);
      // A sign-up that was given up may lie below, with the contacts of another customer.
      navigation.push('OnboardingContactInfoScreen', { customerInfo });
    } else {
      const { email, lineNumber } = contact;
      // Without a line number the key is left out altogether, so the parameters are just { email
      // }.
      navigation.navigate('MFAPasswordScreen', { email, ...(lineNumber && { lineNumber }) });
    }
    return { success: true };
  };

  return (
    <SharedMFACodeForm
      testID="MFACodeForRegistration"
      {...reports}
      formTitle={localize('TITLE')('Enter verification code')}
      mfaType={mfaType}
      providedContacts={providedContacts}
      maskedContacts={maskedContacts}
      onSuccess={goOn}
    />
  );
}
