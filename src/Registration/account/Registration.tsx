/*
 * Picks the registration form by the carrier's provider and its use of one-time codes, and gives
 * it the props from useAuthForm. The keys of the table must match what formVariant returns.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { formVariant, useAuthForm, useStoredCarrier } from './authForm';
import { MFARegistrationForm } from './mfaRegistration/MFARegistrationForm';
import { OktaRegistrationForm } from './OktaRegistrationForm';
import { ServerCoreRegistrationForm } from './ServerCoreRegistrationForm';

const forms = {
  okta: OktaRegistrationForm,
  'okta-mfa': MFARegistrationForm,
  'server-core': ServerCoreRegistrationForm,
  // No carrier has it.
  'server-core-mfa': () => <View testID="server-core-mfa-registration" />,
};

/** Creates an account, the way that the user's carrier asks for. */
export function Registration({ route }: ScreenProps<'Registration'>) {
  const form = useAuthForm(route);
  const carrier = useStoredCarrier();
  // Stands after both hooks, since React needs them to run in the same order at each render.
  if (!carrier) return null;
  const { authProvider, multiFactorAuth } = carrier.registration;
  // 'okta' with multiFactorAuth true gives 'okta-mfa'; without the flag it gives 'okta'.
  const RegistrationForm = forms[formVariant(authProvider, multiFactorAuth)];
  return <RegistrationForm {...form} />;
}
