import { type LegalItemConsentStatus, LegalType } from '@/config/consentTypes';
import {
  getPrivacyConsent,
  getTermsConsent,
  getUserAnalyticsConsent,
  setPrivacyConsent,
  setTermsConsent,
  setUserAnalyticsConsent,
} from './consents';

/** What the user decided on the legal documents, for screens and background code alike. */
export const persistence = {
  /** The terms, the privacy notice and user analytics, in this order; null before any decision. */
  async getConsent(): Promise<LegalItemConsentStatus[] | null> {
    const stored = [await getTermsConsent(), await getPrivacyConsent(), await getUserAnalyticsConsent()];
    const decided = stored.filter((status) => status !== null);
    return decided.length > 0 ? decided : null;
  },

  /**
   * Settles once every decision was written or refused, and never rejects: ask `consentsMissing` afterwards
   * whether all is there.
   */
  async setConsent(statuses: readonly LegalItemConsentStatus[]): Promise<void> {
    const writers = {
      [LegalType.Terms]: setTermsConsent,
      [LegalType.Privacy]: setPrivacyConsent,
      [LegalType.UserAnalytics]: setUserAnalyticsConsent,
    };
    await Promise.allSettled(
      Object.entries(writers).map(async ([type, write]) => {
        const status = statuses.find(({ item }) => item.type === type);
        if (status) await write(status);
      }),
    );
  },
};

export const useConsentPersistence = () => persistence;
