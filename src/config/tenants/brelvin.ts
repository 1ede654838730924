/*
 * Builds the configuration record of a tenant that takes trade-ins, by laying its own fields over
 * shared parts. Its text and web addresses are worked out once, when the module loads, so
 * `localize` and `WEB_PAGES_URL` must be ready by then.
 */
import { localize } from '@/localization/localize';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { WEB_PAGES_URL } from '../environment';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup } from './common';
import { tradeInVariant } from './variants';

/**
 * Later entries win: the identity can replace fields of the variant, and the fields written out
 * here replace both. The page addresses are plain concatenation, so `WEB_PAGES_URL` has to end in
 * a slash: "x/" gives "x/stores", but "x" would give "xstores".
 */
export const brelvin: WhiteLabelConfiguration = {
  ...tradeInVariant,
  ...tenantIdentities.brelvin,
  ...noBackup,
  legalInfo: englishDocuments('brelvin_trade_in'),
  account: { hideDeleteAccount: true },
  gdprConfiguration: { enabled: true },
  isMultiDeviceTradeinFlowEnabled: true,
  isUserAnalyticsUrlAvaiable: true,
  showContactDisclosureDialog: false,
  userAgreementDescription: localize('LABEL')(
    'To continue with your trade-in, you will need to agree to our privacy policy and terms of service, and make an election on user analytics.',
  ),
  faqUrl: `${WEB_PAGES_URL}trade-in-questions`,
  websiteBaseUrl: `${WEB_PAGES_URL}trade-in`,
  storeLocationUrl: `${WEB_PAGES_URL}stores`,
  postLocationUrl: `${WEB_PAGES_URL}post-offices`,
  recycleDeviceUrl: `${WEB_PAGES_URL}recycling`,
  appStorePath: '',
  playStorePath: 'https://playstore.example/brelvin',
  iosPushNotificationRequestImage: 'pushPermissionUpgrade',
  carriers: {
    default: {
      appBrandingKey: 'brelvin',
      displayName: 'Brelvin Trade-In',
      onboardingCarousel: 'brelvinCarousel',
      registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
      notificationPermissionText: 'brelvin-upgrade',
    },
  },
};
