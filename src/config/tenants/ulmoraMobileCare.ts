/*
 * Describes a tenant built on the mobile variant, whose required registration level is an app
 * install, with a backup set and shortcuts layered over it. The tenant's own fields come last and
 * win over what the spreads bring.
 */
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { backupWithoutMessagesAndCalls, englishDocuments, shortcutsAd } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * The GDPR and contact disclosure values equal those of the variant, so repeating them pins both
 * for this tenant should the variant change.
 */
export const ulmoraMobileCare: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.ulmoraMobileCare,
  ...backupWithoutMessagesAndCalls,
  ...shortcutsAd,
  legalInfo: englishDocuments('ulmora_mobile_care'),
  account: { hideCancelPlan: true },
  gdprConfiguration: { enabled: false },
  isProtectionFeatureEnabled: true,
  showContactDisclosureDialog: false,
  appStorePath: 'https://appstore.example/ulmora-mobile-care',
  playStorePath: 'https://playstore.example/ulmora-mobile-care',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      appBrandingKey: 'ulmora_mobile_care',
      displayName: 'Ulmora Mobile Care',
      onboardingCarousel: 'jqvCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      deductibleCopyId: 'jq1',
      notificationPermissionText: 'ulmora-mobile-care',
      showSecureBackupProtectionReport: true,
      tabBarType: 'dashboard',
    },
  },
};
