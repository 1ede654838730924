/*
 * Configuration of the home tenant that sells through many carriers. The tenant's fields come from
 * the home variant and the presets, and `carrierSelection` makes the first run find out which
 * carrier applies. The carrier entries start from one shared base and then add or replace fields.
 * Their order in the object is the order on the selection screen, so moving an entry changes what
 * the user sees.
 */
import { localize } from '@/localization/localize';
import { tenantIdentities } from '@/platform/whitelabel/tenantIdentities';
import type { WhiteLabelConfiguration } from '../tenantTypes';
import { englishDocuments, noBackup, shortcutsAd } from './common';
import { quenbyHomeVariant } from './variants';

/**
 * Spread first in the carrier entries, so whatever an entry writes itself wins. The spread is
 * shallow: the entries share one `registration` object unless they supply their own.
 */
const common = {
  onboardingCarousel: 'homeCarousel',
  registration: { authProvider: 'okta', onboarding: 'user' },
} as const;

/**
 * `default` and `zqh` have the same branding key, and "Quenby Home" is the display name of three
 * entries, so neither field identifies an entry; the object key does. The key may also differ from
 * the server's name, as with `gorVant` and "gor_vant". In `qb_home_standard` the inner spread is
 * needed because `registration` is replaced as a whole: the result is okta, user and multi-factor,
 * and without the spread the first two would be lost. `visible: false` hides an entry from the
 * selection screen but leaves it in the record, where it can still be looked up.
 */
export const home: WhiteLabelConfiguration = {
  ...quenbyHomeVariant,
  ...tenantIdentities.home,
  ...noBackup,
  ...shortcutsAd,
  legalInfo: englishDocuments('quenby_home'),
  tabs: 'home-like',
  carrierSelection: true,
  dynamicLinks: true,
  appStorePath: 'https://appstore.example/qb-home',
  playStorePath: 'https://playstore.example/qb-home',
  iosPushNotificationRequestImage: 'pushPermissionHome',
  carriers: {
    default: {
      ...common,
      appBrandingKey: 'zqh',
      displayName: 'Quenby Home',
      logo: 'logoRepairPartner',
      notificationPermissionText: 'home-support-and-claims',
    },
    qb_home_standard: {
      ...common,
      appBrandingKey: 'qb_home_standard',
      displayName: 'Quenby Home',
      logo: 'logoQuenby',
      visible: true,
      notificationPermissionText: 'home-support-and-claims',
      oktaPrefix: 'GENQB__',
      registration: { ...common.registration, multiFactorAuth: true },
    },
    selvane: {
      ...common,
      appBrandingKey: 'selvane_rv_protection_plus',
      displayName: 'Selvane RV Protection Plus',
      logo: 'logoSelvane',
      visible: true,
      hideCancelPlan: true,
    },
    qrv_hsi_yvk: {
      ...common,
      appBrandingKey: 'qrv_hsi_yvk',
      displayName: 'Wendrix Embedded YVK',
      logo: 'logoWendrixEmbedded',
      hideCancelPlan: true,
    },
    trelmoor: {
      ...common,
      appBrandingKey: 'trelmoor',
      displayName: 'KX Trelmoor',
      logo: 'logoTrelmoor',
      visible: true,
      notificationPermissionText: 'home-support-and-claims',
      hideCancelPlan: true,
    },
    kovrith: {
      ...common,
      appBrandingKey: 'kovrith',
      displayName: 'Kovrith',
      logo: 'logoKovrith',
      hideCancelPlan: true,
    },
    gorVant: {
      ...common,
      appBrandingKey: 'gor_vant',
      displayName: 'Gorvant',
      logo: 'logoGorvant',
      hideCancelPlan: true,
    },
    plimsa: {
      ...common,
      appBrandingKey: 'plimsa',
      displayName: 'Plimsa',
      logo: 'logoPlimsa',
      notificationPermissionText: 'home-support',
      hideCancelPlan: true,
    },
    vqj: {
      ...common,
      appBrandingKey: 'vqj',
      displayName: localize('TITLE')('VQJ Energy'),
      logo: 'logoVqj',
      notificationPermissionText: 'home-support-and-claims',
    },
    branthe: {
      ...common,
      appBrandingKey: 'branthe',
      displayName: 'Branthe',
      logo: 'logoBranthe',
      visible: false,
    },
    other: {
      ...common,
      appBrandingKey: 'qb_home_other',
      displayName: localize('TITLE')('Other'),
      visible: false,
      notificationPermissionText: 'home-support-and-claims',
    },
    zqh: {
      ...common,
      appBrandingKey: 'zqh',
      displayName: 'Quenby Home',
      logo: 'logoRepairPartner',
      notificationPermissionText: 'home-support-and-claims',
    },
    qb_home_plus_mobile: {
      ...common,
      appBrandingKey: 'qb_home_plus_mobile',
      displayName: 'Quenby Home Plus Mobile',
      visible: false,
      notificationPermissionText: 'home-support-and-claims',
    },
    qb_home_wendrix: {
      ...common,
      appBrandingKey: 'qb_home_wendrix',
      displayName: 'Wendrix',
      logo: 'logoWendrix',
      visible: true,
      notificationPermissionText: 'home-support-and-claims',
    },
  },
};
