/*
 * Configuration of a home tenant with one carrier and neither cloud backup nor the tools tab, put
 * together from the home variant.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * No `oktaPrefix` is given, so user names get the usual "QB__". The carousel is the one that the
 * `home` tenant's carriers use, so editing it affects both.
 */
export const quarnHome: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.quarnHome,
  ...noBackup,
  legalInfo: englishDocuments('smart_support'),
  tabs: 'home-no-extras',
  splashScreenDelay: 1000,
  appStorePath: 'https://appstore.example/quarn-tazbrin-smart-support',
  playStorePath: 'https://playstore.example/quarn-tazbrin-smart-support',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'quarn_tazbrin_smart_support',
      displayName: 'Quarn Tazbrin Smart Support',
      onboardingCarousel: 'homeCarousel',
      registration: { authProvider: 'okta', onboarding: 'user' },
      supportedHomeDevices: 'TazbrinDevices',
    },
  },
};
