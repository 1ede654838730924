/*
 * Offers the consent store to the app. The native `RNConsent` is used if there is one; otherwise
 * the shared rules of `consentsIn` run on a record in the keychain, and `asynchronous` gives their
 * plain results the promises that the interface asks for.
 */
import { asynchronous } from '../native/asynchronous';
import { inKeychain } from '../native/inKeychain';
import { nativeModule } from '../native/nativeModule';
import { consentsIn, noConsents } from './consentRules';

export interface ConsentDecision {
  version: number;
  isOn: boolean;
  /** When the user decided, ISO 8601. */
  timestamp: string;
}

export type ConsentType = 'terms' | 'privacy' | 'user_analytics_notice';

export interface MissingConsent {
  type: ConsentType;
  version: number;
}

/**
 * `isOn` false records a refusal, which is a decision too. In the fallback it settles analytics,
 * but leaves terms and privacy missing.
 */
type SetConsent = (version: number, isOn: boolean, timestamp: string) => Promise<void>;

/** The user's decisions on legal documents, kept by the app's native part. */
export interface ConsentStore {
  setConsentRequired(isRequired: boolean): Promise<void>;
  setConsentLegalKey(legalKey: string): Promise<void>;
  consentsMissing(legalKey: string): Promise<boolean>;
  missingRequiredConsents(legalKey: string): Promise<MissingConsent[]>;
  setTermsConsent: SetConsent;
  setPrivacyConsent: SetConsent;
  setUserAnalyticsConsent: SetConsent;
  /**
   * Null until the user has decided, so a refusal can be told from no answer.
   */
  getTermsConsent(): Promise<ConsentDecision | null>;
  getPrivacyConsent(): Promise<ConsentDecision | null>;
  getUserAnalyticsConsent(): Promise<ConsentDecision | null>;
  clearConsent(): Promise<void>;
  initializeAfterConsent(): Promise<void>;
}

export const RNConsent: ConsentStore =
  nativeModule<ConsentStore>('RNConsent') ?? asynchronous(consentsIn(inKeychain('consents', noConsents)));
