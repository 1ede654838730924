/*
 * Configuration of the mobile tenant that sells through many carriers and offers the full cloud
 * backup. Two bases describe how a user gets in, by account or by phone number, and the carrier
 * entries spread one of them before adding their own names, images and options. Both bases hold
 * the same advice on password resets. Texts, addresses and the build switch are read once, when
 * the module loads, so later changes to them don't reach this record.
 */
import { localize } from '@/localization/localize';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import { isSundrelEnabled } from '../buildSwitches';
import { WEB_PAGES_URL } from '../environment';
import { legalInfo } from '../legalVersions';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { fullBackup, shortcutsAd } from './common';
import { quenbyMobileVariant } from './variants';

/**
 * Declared before the two bases because they read it while the module loads. They share this one
 * object, so a change to the text reaches all carriers below.
 */
const passwordReset = {
  advisoryMessage: localize('LABEL')(
    'Please be advised this password reset will apply for all Quenby related apps (Cloud, Home, Privacy, etc)',
  ),
};

/**
 * For carriers whose users create an account after the welcome screen. `as const` keeps "okta" and
 * "user" as literal types, which the configuration demands; as plain strings they would not fit.
 */
const byAccount = {
  registration: { authProvider: 'okta', onboarding: 'user' },
  passwordReset,
} as const;

/**
 * For carriers where the phone number alone is enough to start.
 */
const byPhoneNumber = {
  registration: { authProvider: 'okta', onboarding: 'phoneNumber' },
  passwordReset,
} as const;

/**
 * `storePath` stands in for both store pages, so the two separate paths are left out. The key, the
 * server's name and the displayed name of a carrier can all differ: `Arvolt` is "arvolt" to the
 * server and "Nimbrel" on screen, and `default` is "other". Keys are case-sensitive.
 * `ulmora_mobile` is kept off the selection screen but lists a network name, so the first run can
 * still recognise it. `sundrel` follows its build switch, and borrows the carousel of
 * `korvel_mobile`. The line break in that carrier's name splits it over two lines.
 */
export const qb3: WhiteLabelConfiguration = {
  ...quenbyMobileVariant,
  ...tenantIdentities.qb3,
  ...fullBackup,
  ...shortcutsAd,
  legalInfo: {
    ...legalInfo('quenby_mobile'),
    supportedLanguages: ['en', 'es', 'pt', 'fr', 'it', 'de', 'ja', 'zh-CN'],
    fallbackLanguage: 'en',
  },
  account: { hideCancelPlan: true },
  carrierSelection: true,
  dynamicLinks: true,
  isProtectionFeatureEnabled: true,
  shouldShowToolsCard: true,
  shouldStoreSecureTokensInSharedStorage: true,
  storePath: 'https://get.quenby.example/mobile?utm_source=app&utm_medium=app',
  iosPushNotificationRequestImage: 'pushPermissionMobile',
  carriers: {
    default: {
      ...byAccount,
      appBrandingKey: 'other',
      displayName: 'Quenby',
      onboardingCarousel: 'defaultCarousel',
    },
    ulmora_mobile: {
      ...byPhoneNumber,
      appBrandingKey: 'ulmora_mobile',
      displayName: 'Ulmora Mobile',
      logo: 'logoUlmoraMobile',
      onboardingCarousel: 'ulmoraCarousel',
      visible: false,
      tabBarType: 'dashboard',
      alertsGroupKey: 'ulmora',
      deductibleCopyId: 'jq1',
      networkNames: ['ULMORA Mobile'],
    },
    Arvolt: {
      ...byPhoneNumber,
      appBrandingKey: 'arvolt',
      displayName: 'Nimbrel',
      logo: 'logoArvolt',
      onboardingCarousel: 'arvoltCarousel',
      tabBarType: 'dashboard',
      alertsGroupKey: 'arvolt',
      deductibleCopyId: 'arvolt1',
      showSecureBackupProtectionReport: true,
    },
    Fostrin: {
      ...byPhoneNumber,
      appBrandingKey: 'fostrin',
      displayName: 'Fostrin',
      logo: 'logoFostrin',
      onboardingCarousel: 'fostrinCarousel',
      tabBarType: 'dashboard',
    },
    Jandori: {
      ...byPhoneNumber,
      appBrandingKey: 'jandori',
      displayName: localize('LABEL')('Jandori'),
      logo: 'logoJandori',
      onboardingCarousel: 'jandoriCarousel',
      tabBarType: 'dashboard',
      coverageDocumentUrl: `${WEB_PAGES_URL}coverage`,
      showSecureBackupProtectionReport: true,
    },
    lorvesk: {
      ...byPhoneNumber,
      appBrandingKey: 'lorvesk',
      displayName: 'Lorvesk',
      logo: 'logoLorvesk',
      onboardingCarousel: 'lorveskCarousel',
    },
    kelvaro: {
      ...byPhoneNumber,
      appBrandingKey: 'kelvaro',
      displayName: 'Kelvaro',
      logo: 'logoKelvaro',
      onboardingCarousel: 'kelvaroCarousel',
      visible: false,
    },
    zastrel: {
      ...byPhoneNumber,
      appBrandingKey: 'zastrel',
      displayName: 'Zastrel',
      logo: 'logoZastrel',
      onboardingCarousel: 'zastrelCarousel',
      visible: false,
      tabBarType: 'dashboard',
    },
    orvanto: {
      ...byPhoneNumber,
      appBrandingKey: 'orvanto',
      displayName: 'Orvanto',
      logo: 'logoOrvanto',
      onboardingCarousel: 'orvantoCarousel',
    },
    pyxlor_mobile: {
      ...byPhoneNumber,
      appBrandingKey: 'pyxlor_mobile',
      displayName: 'Pyxlor Mobile',
      logo: 'logoPyxlorMobile',
      onboardingCarousel: 'pyxlorMobileCarousel',
      visible: false,
    },
    quarn: {
      ...byPhoneNumber,
      appBrandingKey: 'quarn_wz_homes',
      displayName: 'QUARN',
      logo: 'logoQuarn',
      onboardingCarousel: 'quarnCarousel',
      alertsGroupKey: 'quarn',
    },
    korvel_mobile: {
      ...byAccount,
      appBrandingKey: 'korvel_mobile',
      displayName: localize('LABEL')('Korvel\nEmployees'),
      logo: 'logoKorvelMobile',
      onboardingCarousel: 'korvelMobileCarousel',
      showSecureBackupProtectionReport: true,
    },
    sundrel: {
      ...byAccount,
      appBrandingKey: 'sundrel',
      displayName: localize('LABEL')('Sundrel'),
      logo: 'logoSundrel',
      onboardingCarousel: 'korvelMobileCarousel',
      visible: isSundrelEnabled,
      tabBarType: 'dashboard',
    },
  },
};
