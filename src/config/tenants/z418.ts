/*
 * Describes a tenant on the mobile variant with the noBackup set, adding consent, benefits and
 * protection flags. Its own support address stands after the spreads and so replaces the shared
 * one that the variant brings.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { WEB_PAGES_URL } from '../environment';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * The coverage address joins its path straight to WEB_PAGES_URL, so a slash between them has to
 * come from that constant.
 */
export const z418: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.z418,
  ...noBackup,
  legalInfo: englishDocuments('tarsko'),
  account: { hideCancelPlan: true },
  isElectronicConsentEnabled: true,
  isEnrolledBenefitsEnabled: true,
  isProtectionFeatureEnabled: true,
  supportEmail: 'support@tarsko.example',
  appStorePath: 'https://appstore.example/z418',
  playStorePath: 'https://playstore.example/z418',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'pel_varo',
      displayName: 'Tarsko',
      onboardingCarousel: 'z418Carousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      coverageDocumentUrl: `${WEB_PAGES_URL}coverage`,
      tabBarType: 'dashboard',
    },
  },
};
