/*
 * Configuration of a home tenant whose single carrier has a registration of its own, with one-time
 * codes, a check of contact details and special help texts.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup, shortcutsAd } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * The two multi-factor settings don't contradict each other: `registration` asks for a one-time
 * code, while `signIn` takes its place when the user signs in and turns codes off there. Without
 * `signIn` the value true would hold for both. "QRVQB__" replaces the usual account prefix.
 */
export const qrvHome: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.qrvHome,
  ...noBackup,
  ...shortcutsAd,
  legalInfo: englishDocuments('tarsko_fendric'),
  splashScreenDelay: 1000,
  appStorePath: 'https://appstore.example/tarsko-fendric',
  playStorePath: 'https://playstore.example/tarsko-fendric',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      appBrandingKey: 'tarsko_fendric',
      displayName: 'Tarsko Fendric',
      onboardingCarousel: 'qrvHomeCarousel',
      registration: {
        authProvider: 'okta',
        onboarding: 'user',
        multiFactorAuth: true,
        requireCustomerContactInfo: true,
        supportPhoneNumber: '(800) 555-0142',
        createAccountText:
          "Please use the same information associated with the Primary Account Holder's Wendrix ID.",
        forgotAccountText: 'Having issues creating your Tarsko™ Fendric account?',
      },
      oktaPrefix: 'QRVQB__',
      notificationPermissionText: 'qrv-home',
      signIn: { multiFactorAuth: false },
      passwordReset: { flowType: 'updated' },
    },
  },
};
