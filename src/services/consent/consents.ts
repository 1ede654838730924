/*
 * Stands between the app's legal items and the native consent store, which keeps a version, a
 * switch and a time for each document. Writing takes an item apart into these three values;
 * reading puts an item together again and adds its address. What the tenant requires has to be
 * passed to the store first, as the questions about missing consent are answered there.
 */
import { type LegalItem, type LegalItemConsentStatus, LegalType } from '@/config/consentTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type ConsentDecision, RNConsent } from '@/platform/consentStore';
import { legalTypeURL } from './legalDocuments';

const { legalKey } = whiteLabelConfiguration.legalInfo;

/** Nothing that tracks or reports may start before the consent store knows what this tenant requires. */
export async function propogateNeededConsentInformationToNative(): Promise<void> {
  await RNConsent.setConsentRequired(whiteLabelConfiguration.gdprConfiguration.enabled);
  await RNConsent.setConsentLegalKey(legalKey);
}

/** Whether a consent that this tenant requires is missing: no SDK and no tracker starts before it is given. */
export const consentsMissing = (): Promise<boolean> => RNConsent.consentsMissing(legalKey);
export const consentsNeededForGDPR = consentsMissing;

export async function missingRequiredConsents(): Promise<LegalItem[]> {
  const missing = await RNConsent.missingRequiredConsents(legalKey);
  // The store's type is taken over unchecked, so its strings have to be the values of `LegalType`.
  return missing.map(({ type, version }) => legalItem(type as LegalType, version));
}
export const consentApprovalsRequiredForGDPR = missingRequiredConsents;

type SetConsent = (status: LegalItemConsentStatus) => Promise<void>;

/**
 * The version stored is that of the item the user decided on, so callers must pass on the item
 * that was shown.
 */
export const setTermsConsent: SetConsent = ({ item, isOn, timestamp }) =>
  RNConsent.setTermsConsent(item.version, isOn, timestamp);
export const setPrivacyConsent: SetConsent = ({ item, isOn, timestamp }) =>
  RNConsent.setPrivacyConsent(item.version, isOn, timestamp);
export const setUserAnalyticsConsent: SetConsent = ({ item, isOn, timestamp }) =>
  RNConsent.setUserAnalyticsConsent(item.version, isOn, timestamp);

export const getTermsConsent = async () => status(LegalType.Terms, await RNConsent.getTermsConsent());
export const getPrivacyConsent = async () => status(LegalType.Privacy, await RNConsent.getPrivacyConsent());
export const getUserAnalyticsConsent = async () =>
  status(LegalType.UserAnalytics, await RNConsent.getUserAnalyticsConsent());

export const clearConsent = (): Promise<void> => RNConsent.clearConsent();
export const initializeAfterConsent = (): Promise<void> => RNConsent.initializeAfterConsent();

/**
 * The address comes from the present configuration while the version is the caller's: a stored
 * decision keeps its own version number.
 */
const legalItem = (type: LegalType, version: number): LegalItem => ({
  type,
  url: legalTypeURL(type),
  version,
});

/**
 * Null means that nothing was decided. A refusal is an object with `isOn` false and must not be
 * treated as null.
 */
function status(type: LegalType, decision: ConsentDecision | null): LegalItemConsentStatus | null {
  if (!decision) return null;
  const { version, isOn, timestamp } = decision;
  return { item: legalItem(type, version), isOn, timestamp };
}
