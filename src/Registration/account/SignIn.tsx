/*
 * Picks the sign-in form from the carrier's settings and gives it the props from useAuthForm.
 * Nothing is drawn until the stored carrier has been read.
 */
import { View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { formVariant, useAuthForm, useStoredCarrier } from './authForm';
import { MFASignInForm } from './mfaSignIn/MFASignInForm';
import { OktaSignInForm } from './OktaSignInForm';
import { ServerCoreSignInForm } from './ServerCoreSignInForm';

const forms = {
  okta: OktaSignInForm,
  'okta-mfa': MFASignInForm,
  'server-core': ServerCoreSignInForm,
  // No carrier has it.
  'server-core-mfa': () => <View testID="server-core-mfa-email" />,
};

/** Signs in to an account, the way that the user's carrier asks for. */
export function SignIn({ route }: ScreenProps<'SignIn'>) {
  const form = useAuthForm(route);
  const carrier = useStoredCarrier();
  if (!carrier) return null;
  // A carrier without signIn settings uses those for registration. If signIn is there but has no
  // multiFactorAuth, the form without codes is taken, even when registration uses codes.
  const { registration, signIn = registration } = carrier;
  const SignInForm = forms[formVariant(registration.authProvider, signIn.multiFactorAuth)];
  return <SignInForm {...form} />;
}
