/*
 * Configuration of a home tenant with one carrier, which keeps the tabs that the home variant
 * gives it.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup, shortcutsAd } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * Accounts carry the prefix "KWZQB__", so "user1" is known as "KWZQB__user1". The legal key is
 * longer than the branding key; the two serve different lookups.
 */
export const plenvo: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.plenvo,
  ...noBackup,
  ...shortcutsAd,
  legalInfo: englishDocuments('plenvo_duzo_dadtect'),
  splashScreenDelay: 1000,
  appStorePath: 'https://appstore.example/plenvo',
  playStorePath: 'https://playstore.example/plenvo',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'plenvo',
      displayName: 'PLENVO TECH',
      onboardingCarousel: 'plenvoCarousel',
      registration: { authProvider: 'okta', onboarding: 'user' },
      oktaPrefix: 'KWZQB__',
    },
  },
};
