import { View } from 'react-native';
import type { ScreenProps } from '../../config/routes';
import { useCarrier } from '../../services/carrier';
import { formVariant, useAuthForm } from './authForm';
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
  const { authProvider, multiFactorAuth } = useCarrier().registration;
  const RegistrationForm = forms[formVariant(authProvider, multiFactorAuth)];
  return <RegistrationForm {...useAuthForm(route)} />;
}
