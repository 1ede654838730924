/*
 * Puts together a tenant record on the service and repair variant, with the identity and the
 * noBackup set layered over it and its own fields last, so that they win. Its one carrier, the
 * default, holds the branding and the registration settings.
 */
import { localize } from '@/localization/localize';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { serviceRepairAndDiagnosticsVariant } from './variants';

/**
 * GDPR is off in the variant and turned on here; placed above the spreads, this setting would be
 * switched off again.
 */
export const tolvendVistrel: WhiteLabelConfiguration = {
  ...serviceRepairAndDiagnosticsVariant,
  ...tenantIdentities.tolvendVistrel,
  ...noBackup,
  legalInfo: englishDocuments('tolvend_vistrel'),
  account: { hideDeleteAccount: true },
  gdprConfiguration: { enabled: true },
  hideNotificationSettings: true,
  userAgreementDescription: localize('LABEL')(
    'To continue assessing your device, you will need to agree to our privacy policy and terms of service, and make an election on user analytics.',
  ),
  appStorePath: 'https://appstore.example/tolvend-vistrel',
  playStorePath: 'https://playstore.example/tolvend-vistrel',
  iosPushNotificationRequestImage: 'pushPermissionUpgrade',
  carriers: {
    default: {
      appBrandingKey: 'tolvend_vistrel',
      displayName: 'Vistrel Diagnostics',
      onboardingCarousel: 'tolvendVistrelCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      notificationPermissionText: 'tolvend-vistrel',
    },
  },
};
