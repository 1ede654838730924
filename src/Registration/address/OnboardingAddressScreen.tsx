/*
 * Shows one of two address views, picked by the route's mode, and gives both the same save
 * function. Saving sends the confirmed address together with the line number, e-mail and token
 * from the route. Success ends the pending sign-up and then opens the password screen; failure
 * either leaves an expired sign-up or goes back to the view as an error text.
 */
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { saveAddress } from '@/services/account/saveAddress';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useBackListener } from '@/ui/navigation/useBackListener';
import { endPendingSignUp } from '../account/finishAuthentication';
import { leaveExpiredSignUp } from '../codes/leaveExpiredSignUp';
import { ConfirmOnboardingAddress } from './ConfirmOnboardingAddress';
import { InputOnboardingAddress } from './InputOnboardingAddress';
import type { AddressViewProps } from './typedAddress';

const views = { confirm: ConfirmOnboardingAddress, input: InputOnboardingAddress };

/** The home of the products to protect; the password of the new account comes after it. */
export function OnboardingAddressScreen({ route: { params } }: ScreenProps<'OnboardingAddressScreen'>) {
  const { mode, address, email, lineNumber, token } = params;
  const navigation = useAppNavigation();
  const [error, setError] = useState<string>();
  // No way back, also from the later steps of the sign-up.
  useBackListener(() => true);

  const save: AddressViewProps['onSaveAddress'] = async (confirmed) => {
    // Removes the message of the last attempt, so that it doesn't stand there while the new one
    // runs.
    setError(undefined);
    const saved = await saveAddress({ address: confirmed, lineNumber, customerToken: token, email });
    if (!saved.success) {
      // A true result means that the sign-up has been left, so no error is set here.
      if (leaveExpiredSignUp(saved, token, navigation)) return;
      setError(saved.reason);
      return;
    }
    // Awaited before navigating: if this rejects, the password screen isn't opened.
    await endPendingSignUp();
    navigation.navigate('MFAPasswordScreen', { email, lineNumber: lineNumber.lineNumber });
  };

  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const AddressView = views[mode];
  return <AddressView address={address} error={error} customerToken={token} onSaveAddress={save} />;
}
