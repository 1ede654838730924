/*
 * Configuration of a mobile tenant that has no cloud backup but shows the user's plan and
 * benefits, built from the mobile variant with its own support address.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { WEB_PAGES_URL } from '../environment';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * Two settings work together here: `tabBarType` puts the phone dashboard before the tabs, and
 * `isProtectionFeatureEnabled` makes that dashboard show the plan and the way to a claim.
 * Electronic consent is set to false outright, which also overrides a value from the spreads.
 */
export const idravaProtection: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.idravaProtection,
  ...noBackup,
  legalInfo: englishDocuments('tarsko'),
  account: { hideCancelPlan: true },
  isElectronicConsentEnabled: false,
  isEnrolledBenefitsEnabled: true,
  isProtectionFeatureEnabled: true,
  supportEmail: 'support@tarsko.example',
  appStorePath: '',
  playStorePath: 'https://playstore.example/idrava-protection',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'idrava_protection',
      displayName: 'Idrava Protection',
      onboardingCarousel: 'idravaProtectionCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      coverageDocumentUrl: `${WEB_PAGES_URL}coverage`,
      tabBarType: 'dashboard',
    },
  },
};
