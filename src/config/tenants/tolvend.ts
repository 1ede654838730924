/*
 * Builds a tenant record by layering object spreads: the variant first, then the identity and
 * shared feature sets, and the tenant's own fields last, so that a later layer wins over an
 * earlier one.
 */
import { localize } from '@/localization/localize';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup, shortcutsAd } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * Spread into each carrier below, so a change here reaches them all; a carrier that is to differ
 * must set its field after the spread.
 */
const skelvo = {
  displayName: 'skelvo+',
  notificationPermissionText: 'home-support',
  onboardingCarousel: 'tolvendCarousel',
  registration: { authProvider: 'server-core', onboarding: 'user' },
  supportedHomeDevices: 'TazbrinDevices',
} as const;

/**
 * The minimum of 9 replaces the variant's 10 while its maximum of 11 stays. Keep "default" first
 * among the carriers, as a test checks the key order.
 */
export const tolvend: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.tolvend,
  ...noBackup,
  ...shortcutsAd,
  legalInfo: englishDocuments('tolvend_skelvo_plus'),
  splashScreenDelay: 1000,
  gdprConfiguration: { enabled: true },
  minLineNumberLength: 9,
  userAgreementDescription: localize('LABEL')(
    'To continue assessing your device, you will need to agree to our privacy policy and terms of service, and make an election on user analytics.',
  ),
  appStorePath: 'https://appstore.example/tolvend-skelvo-plus',
  playStorePath: 'https://playstore.example/tolvend-skelvo-plus',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: { ...skelvo, appBrandingKey: 'tolvend_skelvo_plus', logo: 'logoSkelvoAustralia' },
    tolvend_skelvo_plus: { ...skelvo, appBrandingKey: 'tolvend_skelvo_plus', logo: 'logoSkelvoAustralia' },
    tolvend_skelvo_plus_new_zealand: {
      ...skelvo,
      appBrandingKey: 'tolvend_skelvo_plus_new_zealand',
      logo: 'logoSkelvoNewZealand',
    },
  },
};
