/*
 * Configuration of a mobile tenant with one carrier, entered by phone number, with a backup that
 * leaves out messages and calls.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { backupWithoutMessagesAndCalls, englishDocuments, shortcutsAd } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * Legal documents and store pages go by "hobrin", while the server knows the carrier as "soltavi";
 * keep the two names apart. The limits on phone number length are not set here and so come from
 * the spreads.
 */
export const soltavi: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.soltavi,
  ...backupWithoutMessagesAndCalls,
  ...shortcutsAd,
  legalInfo: englishDocuments('hobrin'),
  account: { hideCancelPlan: true },
  gdprConfiguration: { enabled: true },
  showContactDisclosureDialog: true,
  appStorePath: 'https://appstore.example/hobrin',
  playStorePath: 'https://playstore.example/hobrin',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'soltavi',
      displayName: 'Soltavi',
      onboardingCarousel: 'soltaviCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      showSecureBackupProtectionReport: true,
      tabBarType: 'dashboard',
    },
  },
};
