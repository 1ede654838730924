/*
 * Describes a home-support tenant: the home variant is the base, the identity and the noBackup set
 * go over it, and the fields written here have the last word.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * Registration and sign-in carry separate multi-factor flags, on for the first and off for the
 * second, so changing one leaves the other as it is.
 */
export const ulmoraTotalDeviceProtection: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.ulmoraTotalDeviceProtection,
  ...noBackup,
  legalInfo: englishDocuments('ulmora_total_device_protect'),
  splashScreenDelay: 1000,
  enableDiagnosticsFlow: true,
  appStorePath: '',
  playStorePath: 'https://playstore.example/ulmora-total-device-protection',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'ulmora_total_device_protection',
      displayName: 'Ulmora Total Protect',
      onboardingCarousel: 'ulmoraTotalDeviceProtectionCarousel',
      registration: {
        authProvider: 'okta',
        onboarding: 'user',
        multiFactorAuth: true,
        requireCustomerContactInfo: false,
      },
      oktaPrefix: 'VJQB__',
      signIn: { multiFactorAuth: false },
    },
  },
};
