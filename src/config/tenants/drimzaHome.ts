/*
 * Configuration of a home tenant with a single carrier, no cloud backup and documents in English,
 * put together from the home variant and the shared presets.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * The tabs are set after the spreads, so they hold whatever the variant chose. The splash screen
 * stays for 1000 ms, one second, after the app is ready. The legal key "velquin" and the branding
 * key "drimza_velquin" are separate names and can't be swapped.
 */
export const drimzaHome: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.drimzaHome,
  ...noBackup,
  legalInfo: englishDocuments('velquin'),
  tabs: 'home-no-extras',
  splashScreenDelay: 1000,
  appStorePath: 'https://appstore.example/drimza-velquin',
  playStorePath: 'https://playstore.example/drimza-velquin',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'drimza_velquin',
      displayName: "Drimza's Velquin",
      onboardingCarousel: 'drimzaHomeCarousel',
      registration: { authProvider: 'okta', onboarding: 'user' },
      hideCancelPlan: true,
      notificationPermissionText: 'home-support',
      supportedHomeDevices: 'TazbrinDevices',
    },
  },
};
