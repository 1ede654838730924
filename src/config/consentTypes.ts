/** A document that the user accepts or decides on. */
export const LegalType = {
  Terms: 'terms',
  Privacy: 'privacy',
  UserAnalytics: 'user_analytics_notice',
  UserElectronicConsent: 'user_electronic_consent',
} as const;

export type LegalType = (typeof LegalType)[keyof typeof LegalType];

export interface LegalItem {
  type: LegalType;
  url: string;
  version: number;
}

/** What the user decided on a document, and when. */
export interface LegalItemConsentStatus {
  item: LegalItem;
  isOn: boolean;
  /** ISO 8601 */
  timestamp: string;
}

/** Why the consent screen is shown. */
export enum ConsentFlow {
  new,
  upgrade,
  inplace,
}

/** Prefix of the consent screens' log lines. */
export const TAG = '[GDPR Consent]';
