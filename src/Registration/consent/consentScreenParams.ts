import type { ConsentFlow, LegalItem } from '@/services/consent/consentTypes';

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
