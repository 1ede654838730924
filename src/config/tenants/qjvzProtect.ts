/*
 * Configuration of a mobile tenant with one carrier, entered by phone number, whose cloud backup
 * leaves out messages and calls.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { backupWithoutMessagesAndCalls, englishDocuments, shortcutsAd } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * The legal key "QJVZ_protect" and the branding key "qjvz_protect" differ in case, so neither may
 * be copied over the other. The contact dialog is switched on after the spreads and so doesn't
 * depend on the variant.
 */
export const qjvzProtect: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.qjvzProtect,
  ...backupWithoutMessagesAndCalls,
  ...shortcutsAd,
  legalInfo: englishDocuments('QJVZ_protect'),
  account: { hideCancelPlan: true },
  isProtectionFeatureEnabled: true,
  showContactDisclosureDialog: true,
  appStorePath: 'https://appstore.example/qjvz-protect',
  playStorePath: 'https://playstore.example/qjvz-protect',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'qjvz_protect',
      displayName: 'QJVZ Protect',
      onboardingCarousel: 'qjvzCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      tabBarType: 'dashboard',
    },
  },
};
