/** The screens of one flow come in one piece: the user goes through them one after another. */

export { OnboardingAddressScreen } from '../address/OnboardingAddressScreen';
export { MFACodeScreen } from '../codes/MFACodeScreen';
export { MFAOptionsScreen } from '../codes/options/MFAOptionsScreen';
export { MFAPasswordScreen } from '../codes/password/MFAPasswordScreen';
export { OnboardingAccountCreationConfirmationScreen } from '../contact/OnboardingAccountCreationConfirmationScreen';
export { OnboardingContactInfoScreen } from '../contact/OnboardingContactInfoScreen';
export { VerifyUpdatedEmailScreen } from '../contact/VerifyUpdatedEmailScreen';
export { ForgotPasswordWebView } from '../okta/ForgotPasswordWebView';
export { OktaSignInScreen } from '../okta/OktaSignInScreen';
export { Registration } from './Registration';
export { SignIn } from './SignIn';
