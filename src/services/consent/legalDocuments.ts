/*
 * Builds the addresses, button labels and list of the tenant's legal documents. Most addresses are
 * made of language, legal key, document name and version; a few come whole from the environment.
 * The language is chosen once, when the module loads, and then holds for all addresses built here.
 */
import { type LegalItem, LegalType } from '@/config/consentTypes';
import {
  DOCUMENT_VIEWER_URL,
  ELECTRONIC_CONSENT_URL,
  LEGAL_DOCUMENTS_URL,
  PRIVACY_POLICY_URL,
} from '@/config/environment';
import { whitelabel } from '@/config/nativeTenantValues';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localization } from '@/localization/deviceLocalization';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';

const tenant = whiteLabelConfiguration;
const { legalKey, terms, privacy, analytics, supportedLanguages, fallbackLanguage } = tenant.legalInfo;

/**
 * The device's code need only occur within a supported one: "de" finds "de-DE". The first hit
 * wins, so the order of the list matters.
 */
const language =
  supportedLanguages.find((supported) => supported.includes(localization.languageCode)) ?? fallbackLanguage;

/**
 * An undefined version joins as empty text, so the address then ends in a slash, as in
 * "…/analytics/".
 */
const documentURL = (name: string, version: number | undefined) =>
  LEGAL_DOCUMENTS_URL + [language, legalKey, name, version].join('/');

/** The document in the device's language, or else in the tenant's fallback language. */
export function legalTypeURL(type: LegalType): string {
  switch (type) {
    case LegalType.Terms:
      return documentURL('terms', terms.version);
    case LegalType.Privacy:
      return whitelabel === 'qrvHome' ? PRIVACY_POLICY_URL : documentURL('privacy', privacy.version);
    case LegalType.UserAnalytics:
      // The order decides: a tenant with both switches gets the cookie notice, and one with
      // neither is led to a section of its privacy notice.
      if (tenant.isCookieNoticeAvaiable) return documentURL('cookie_notice', 1);
      if (tenant.isUserAnalyticsUrlAvaiable) return documentURL('analytics', analytics.version);
      return `${documentURL('privacy', privacy.version)}#user_analytics_notice`;
    case LegalType.UserElectronicConsent:
      // On Android the address travels as part of the viewer's own, so it must be encoded or its
      // special characters would be read as the viewer's.
      return isAndroid
        ? DOCUMENT_VIEWER_URL + encodeURIComponent(ELECTRONIC_CONSENT_URL)
        : ELECTRONIC_CONSENT_URL;
  }
}

/** The label of the document's button; a star marks a document that must be accepted. */
export function localisedLegalTypeName(type: LegalType): string {
  const text = localize('BUTTON');
  switch (type) {
    case LegalType.Terms:
      return text('Terms of Service*');
    case LegalType.Privacy:
      return text('Privacy Notice*');
    case LegalType.UserAnalytics:
      return text('User Analytics Notice');
    case LegalType.UserElectronicConsent:
      return text('View (documents’s name)');
  }
}

/** The documents of the consent screen, in its order. */
export function allLegalItems(): LegalItem[] {
  // Addresses are built at each call, so a changed switch shows in the next list.
  const item = (type: LegalType, version: number): LegalItem => ({ type, url: legalTypeURL(type), version });
  return [
    ...(tenant.gdprConfiguration.enabled ? [item(LegalType.UserAnalytics, 1)] : []),
    item(LegalType.Privacy, privacy.version),
    item(LegalType.Terms, terms.version),
  ];
}
