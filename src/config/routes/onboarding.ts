import type { ConsentFlow, LegalItem } from '../consentTypes';
import type { CustomerAddress, CustomerInfoCache } from '../customer';
import type { MfaVerificationCode } from '../schemaEnums';
import type { CarrierConfiguration } from '../tenantTypes';
import type { Nested } from './nested';

/** What the routes "Registration" and "SignIn" take, mostly from each other. */
export interface AuthRouteParams {
  phoneNumber?: string;
  /** Where a successful form leads. */
  onSuccessAction?: 'goBack' | 'goToBackupWelcomeScreen' | 'postOnboarding';
  firstName?: string;
  lastName?: string;
  email?: string;
  password?: string;
}

/** A customer's contacts: as they are, or masked by the gateway. */
export interface MfaContacts {
  email?: string;
  lineNumber?: string;
}

export type MfaOptionsScreenParams = {
  /** The kind of contact that the user has typed. */
  mfaType: MfaVerificationCode;
  providedContacts: MfaContacts;
  maskedContacts: MfaContacts;
};

/** What the code is for decides what the screen needs to know. */
export type MfaCodeScreenParams =
  | {
      authMode: 'register';
      /** How the code travels. */
      mfaType?: MfaVerificationCode;
      providedContacts: MfaContacts;
      maskedContacts?: MfaContacts;
    }
  | {
      /** Proves a changed e-mail address. */
      authMode: 'registrationEmailUpdate';
      mfaType?: MfaVerificationCode;
      providedContacts: MfaContacts;
      maskedContacts?: MfaContacts;
      address: CustomerAddress;
      lineNumber: string;
      email: string;
      /** The customer token of the sign-up. */
      token: string;
    }
  | {
      authMode: 'signIn';
      providedContacts: MfaContacts;
      /** The identity provider's, got with the password. */
      accessToken: string;
    };

/** They travel from the first button of the onboarding to the user agreement. */
export interface ConsentScreenParams {
  consentFlow: ConsentFlow;
  /** What the user has to decide on; without it, all documents of the tenant. */
  legalItems?: LegalItem[];
  /** Opened once the consents of a new user are stored. */
  followUpScreen?:
    | 'Registration'
    | 'SignIn'
    | 'PhoneNumberRegistration'
    | 'TradeInRegistration'
    | 'GettingStartedScreen';
  method?: 'register' | 'signIn' | 'Register';
  lineNumber?: string;
  parentRouteName?: 'iOSPushNotificationPermission' | 'ElectronicConsentScreen' | 'OnboardingScreenVistrel';
}

/** Registered users choose again in the settings; for new ones the user agreement follows. */
type ElectronicConsentScreenParams =
  (ConsentScreenParams & { isFromSettings?: undefined }) | { isFromSettings: true };

interface ElectronicConsentOptInParams {
  /** For the user agreement that follows; absent in the settings. */
  consentParams?: ConsentScreenParams;
}

/** Welcome, consents, registration and accounts. */
export interface OnboardingRoutes {
  CarrierSelectionScreen: undefined;
  /** Without a carrier it follows the stored choice. */
  WelcomeScreen: { carrier?: CarrierConfiguration } | undefined;
  PushNotificationPermission: { consentParams: ConsentScreenParams };
  ConsentScreen: ConsentScreenParams;
  PhoneNumberRegistration: undefined;
  OktaSignInScreen: {
    email: string;
    password?: string;
    hideBackButton?: boolean;
    onSuccess?: (
      result: { accessToken: string; resolveType: string },
      form: { replace(name: 'MyDevicesScreen'): void },
    ) => void;
  };
  ForgotPasswordWebView: { appBrandingKey: string };
  DeviceLockScreen: undefined;
  OnboardingScreenVistrel: undefined;
  OnboardingAddressScreen: {
    /** Without an address on file, the customer types one. */
    mode: 'confirm' | 'input';
    address: CustomerAddress;
    email: string;
    lineNumber: { lineNumber: string };
    /** The customer token. */
    token: string;
  };
  OnboardingContactInfoScreen: { customerInfo: CustomerInfoCache };
  /** The e-mail address is the new one, the rest as for the address. */
  VerifyUpdatedEmailScreen: { email: string; lineNumber: string; address: CustomerAddress; token: string };
  OnboardingAccountCreationConfirmationScreen: { email: string };
  GettingStartedScreen: undefined;
  MFAOptionsScreen: MfaOptionsScreenParams;
  Registration: AuthRouteParams | undefined;
  SignIn: AuthRouteParams | undefined;
  MFAPasswordScreen: { email: string; lineNumber?: string };
  MFACodeScreen: MfaCodeScreenParams;
  PasswordResetEmailSubmissionScreen: { appBrandingKey?: string } | undefined;
  PasswordResetSetNewPasswordScreen: { email: string; code: string };
  PasswordResetVerificationCodeScreen: { email: string; appBrandingKey: string };
  PWResetIntro: { appBrandingKey?: string } | undefined;
  PWResetSetPassword: { email: string; code: string };
  PWResetVerificationCode: { email: string; appBrandingKey: string };
  ElectronicConsentScreen: ElectronicConsentScreenParams;
  ElectronicConsentOptInScreen: ElectronicConsentOptInParams;
  EconsentAuthorisation: { eConsentLevel: string | null } | undefined;
  UserAuthStackNavigator: Nested;
}
