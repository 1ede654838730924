/*
 * Describes a trade-in tenant in Italian: the trade-in variant is the base, and the fields written
 * after the spreads win over it, such as GDPR, which goes from off to on.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { legalInfo } from '../legalVersions';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { noBackup } from './common';
import { tradeInVariant } from './variants';

/**
 * The language fields follow the spread of the legal versions, so Italian is both the one
 * supported language and the fallback, whatever that call returns.
 */
export const yelto: WhiteLabelConfiguration = {
  ...tradeInVariant,
  ...tenantIdentities.yelto,
  ...noBackup,
  legalInfo: { ...legalInfo('yelto_next'), supportedLanguages: ['it'], fallbackLanguage: 'it' },
  account: { hideDeleteAccount: true },
  gdprConfiguration: { enabled: true },
  markSkipTestFailed: true,
  appStorePath: 'https://appstore.example/yelto-next',
  playStorePath: 'https://playstore.example/yelto-next',
  iosPushNotificationRequestImage: 'pushPermissionUpgrade',
  carriers: {
    default: {
      appBrandingKey: 'yelto_next',
      displayName: 'YELTO NEXT',
      onboardingCarousel: 'yeltoCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      notificationPermissionText: 'yelto-upgrade',
    },
  },
};
