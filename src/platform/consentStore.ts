import { nativeModule } from './phone/nativeModule';
import { remember } from './phone/remember';
import { standIn } from './phone/standIn';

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
  getTermsConsent(): Promise<ConsentDecision | null>;
  getPrivacyConsent(): Promise<ConsentDecision | null>;
  getUserAnalyticsConsent(): Promise<ConsentDecision | null>;
  clearConsent(): Promise<void>;
  initializeAfterConsent(): Promise<void>;
}

interface Consents {
  isRequired: boolean;
  legalKey: string;
  decisions: Partial<Record<ConsentType, ConsentDecision>>;
}

const consents = remember<Consents>('consents', () => ({ isRequired: false, legalKey: '', decisions: {} }));

/** The native part's own copy of the versions that are above 1, by legal key. */
const privacyVersions: Record<string, number> = {
  quenby_mobile: 2,
  smart_support: 3,
  hobrin: 2,
  quenby_home: 3,
  velquin: 3,
  QJVZ_protect: 2,
  tarsko: 2,
  tolvend_skelvo_plus: 2,
  brelvin_trade_in: 2,
};

/**
 * Returns the documents in a fixed order: terms, privacy, analytics. A legal key that isn't in
 * `privacyVersions` needs privacy version 1.
 */
function missing(legalKey: string): MissingConsent[] {
  const { isRequired, decisions } = consents.get();
  const required: MissingConsent[] = [
    { type: 'terms', version: 1 },
    { type: 'privacy', version: privacyVersions[legalKey] ?? 1 },
    { type: 'user_analytics_notice', version: 1 },
  ];
  // Analytics may be refused; it only has to be decided.
  return required.filter(({ type, version }) => {
    const decision = decisions[type];
    // A newer version than required also counts. For `hobrin`, which needs privacy version 2, a
    // decision on version 1 leaves privacy missing, while 2 or 3 settles it if `isOn` is true.
    const isGiven = decision && decision.version >= version;
    return isRequired && !(isGiven && (decision.isOn || type === 'user_analytics_notice'));
  });
}

/**
 * `decisions` is replaced as a whole, so the others are copied in first. Without the spread,
 * deciding on privacy would lose the decision on the terms.
 */
const decide = (type: ConsentType) => (version: number, isOn: boolean, timestamp: string) =>
  consents.change({ decisions: { ...consents.get().decisions, [type]: { version, isOn, timestamp } } });
const decision = (type: ConsentType) => () => consents.get().decisions[type] ?? null;

export const RNConsent: ConsentStore =
  nativeModule<ConsentStore>('RNConsent') ??
  standIn('RNConsent', {
    setConsentRequired: (isRequired: boolean) => consents.change({ isRequired }),
    setConsentLegalKey: (legalKey: string) => consents.change({ legalKey }),
    // The version depends on the key passed in here, not on the one kept by `setConsentLegalKey`.
    consentsMissing: (legalKey: string) => missing(legalKey).length > 0,
    missingRequiredConsents: missing,
    setTermsConsent: decide('terms'),
    setPrivacyConsent: decide('privacy'),
    setUserAnalyticsConsent: decide('user_analytics_notice'),
    getTermsConsent: decision('terms'),
    getPrivacyConsent: decision('privacy'),
    getUserAnalyticsConsent: decision('user_analytics_notice'),
    // Whether consent is required and the legal key both stay, so where it is required all three
    // documents are missing again.
    clearConsent: () => consents.change({ decisions: {} }),
    initializeAfterConsent: () => undefined,
  });
