/*
 * Configuration of a mobile tenant whose legal documents exist in Spanish as well as English,
 * which is why it builds `legalInfo` by hand instead of calling `englishDocuments`.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { legalInfo } from '../legalVersions';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { backupWithoutMessagesAndCalls, shortcutsAd } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * The fallback language is also in the list of supported ones; keep it so when the list changes.
 * Phone numbers here have 9 to 11 digits, so one of 8 is too short and one of 12 too long,
 * whatever the variant says.
 */
export const celvani: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.celvani,
  ...backupWithoutMessagesAndCalls,
  ...shortcutsAd,
  legalInfo: {
    ...legalInfo('cel_vani'),
    supportedLanguages: ['es-ES', 'es', 'en'],
    fallbackLanguage: 'en',
  },
  account: { hideCancelPlan: true },
  gdprConfiguration: { enabled: true },
  isCookieNoticeAvaiable: true,
  showContactDisclosureDialog: true,
  mandateBackupPermissions: true,
  minLineNumberLength: 9,
  maxLineNumberLength: 11,
  appStorePath: 'https://appstore.example/cel-vani',
  playStorePath: 'https://playstore.example/cel-vani',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'cel_vani',
      displayName: 'Celvani',
      onboardingCarousel: 'celvaniCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      showSecureBackupProtectionReport: true,
      tabBarType: 'dashboard',
    },
  },
};
