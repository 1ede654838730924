/*
 * Holds the consent rules apart from where the decisions are stored. `consentsIn` builds the
 * store's methods around a record that it reads with `get` and writes with `change`, and `missing`
 * works out from that record what still has to be decided. The methods return plain values;
 * whoever uses them wraps them into promises.
 */
import type { Kept } from '../native/inKeychain';
import type { ConsentDecision, ConsentType, MissingConsent } from '.';

interface Consents {
  isRequired: boolean;
  legalKey: string;
  decisions: Partial<Record<ConsentType, ConsentDecision>>;
}

/**
 * A function, so that each call makes new objects and two records never share one `decisions`.
 */
export const noConsents = (): Consents => ({ isRequired: false, legalKey: '', decisions: {} });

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

function missing({ isRequired, decisions }: Consents, legalKey: string): MissingConsent[] {
  const required: MissingConsent[] = [
    { type: 'terms', version: 1 },
    { type: 'privacy', version: privacyVersions[legalKey] ?? 1 },
    { type: 'user_analytics_notice', version: 1 },
  ];
  // Analytics may be refused; it only has to be decided.
  return required.filter(({ type, version }) => {
    const decision = decisions[type];
    // With `quenby_home`, which needs privacy version 3, an accepted version 2 still leaves
    // privacy missing.
    const isGiven = decision && decision.version >= version;
    return isRequired && !(isGiven && (decision.isOn || type === 'user_analytics_notice'));
  });
}

/** The consent store's methods, wherever the decisions are kept. */
export function consentsIn(consents: Kept<Consents>) {
  // The record is read when the setter runs, so earlier decisions on other documents are carried
  // over.
  const decide = (type: ConsentType) => (version: number, isOn: boolean, timestamp: string) =>
    consents.change({ decisions: { ...consents.get().decisions, [type]: { version, isOn, timestamp } } });
  // An undecided document gives null, not undefined, as the store's interface promises.
  const decision = (type: ConsentType) => () => consents.get().decisions[type] ?? null;

  return {
    setConsentRequired: (isRequired: boolean) => consents.change({ isRequired }),
    setConsentLegalKey: (legalKey: string) => consents.change({ legalKey }),
    consentsMissing: (legalKey: string) => missing(consents.get(), legalKey).length > 0,
    missingRequiredConsents: (legalKey: string) => missing(consents.get(), legalKey),
    setTermsConsent: decide('terms'),
    setPrivacyConsent: decide('privacy'),
    setUserAnalyticsConsent: decide('user_analytics_notice'),
    getTermsConsent: decision('terms'),
    getPrivacyConsent: decision('privacy'),
    getUserAnalyticsConsent: decision('user_analytics_notice'),
    clearConsent: () => consents.change({ decisions: {} }),
    initializeAfterConsent: () => undefined,
  };
}
