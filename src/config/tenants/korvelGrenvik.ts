/*
 * Configuration of a home tenant with one carrier and its own prefix for accounts at the identity
 * provider, put together from the home variant and the shared presets.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup, shortcutsAd } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * The prefix replaces the usual "QB__": the user name "user1" becomes "RJXQB__user1" there instead
 * of "QB__user1". Changing it would make the app ask for different accounts.
 */
export const korvelGrenvik: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.korvelGrenvik,
  ...noBackup,
  ...shortcutsAd,
  legalInfo: englishDocuments('korvel_grenvik'),
  tabs: 'home-like',
  splashScreenDelay: 1000,
  appStorePath: 'https://appstore.example/korvel-gren-vik',
  playStorePath: 'https://playstore.example/korvel-gren-vik',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'korvel_gren_vik',
      displayName: 'Grenvik',
      onboardingCarousel: 'grenvikHomeCarousel',
      registration: { authProvider: 'okta', onboarding: 'user' },
      hideCancelPlan: true,
      notificationPermissionText: 'home-support',
      oktaPrefix: 'RJXQB__',
      supportedHomeDevices: 'TazbrinDevices',
    },
  },
};
