/*
 * Supplies the base layers that tenant records spread first and then override. Each variant starts
 * from the same defaults and adds the flags, line number limits, tabs and registration level of
 * its kind of app. A tenant that replaces just one limit keeps the other: the home variant's 10 to
 * 11 with a new minimum of 9 becomes 9 to 11.
 */
import { deviceInfo } from '@/platform/deviceInfo';
import type { TenantVariant } from '../tenantTypes';

/**
 * Built once when the module loads, so the build number is read a single time and the variants
 * share one nested GDPR object. Spreads copy only the top level: a tenant must replace that object
 * whole, since changing a field inside it would change it for the others too.
 */
const common = {
  allowSkipCarrierSelection: false,
  carrierSelection: false,
  dynamicLinks: false,
  gdprConfiguration: { enabled: false },
  inviteCodeRegistration: false,
  isMultiDeviceTradeinFlowEnabled: false,
  supportEmail: 'support@quenby.example',
  whiteLabelVersionCode: deviceInfo.getBuildNumber(),
};

/** Support for the devices at home; an account is needed. */
export const quenbyHomeVariant: TenantVariant = {
  ...common,
  hideNotificationPermissionScreen: false,
  isTradeInAndUpgradeApp: false,
  isServiceRepairAndDiagnostic: false,
  isUserRegistrationAllowed: true,
  legacyRegistration: true,
  minLineNumberLength: 10,
  maxLineNumberLength: 11,
  requiredRegistrationLevel: 'user',
  showContactDisclosureDialog: false,
  tabs: 'home-like',
  howToAndTroubleshootingContent: true,
};

/** Protection and support for the phone itself; an account is not needed. */
export const quenbyMobileVariant: TenantVariant = {
  ...common,
  hideNotificationPermissionScreen: false,
  isTradeInAndUpgradeApp: false,
  isServiceRepairAndDiagnostic: false,
  isUserRegistrationAllowed: true,
  legacyRegistration: true,
  minLineNumberLength: 10,
  maxLineNumberLength: 11,
  requiredRegistrationLevel: 'appInstall',
  showContactDisclosureDialog: false,
  tabs: 'qb-like',
  mandateBackupPermissions: false,
};

/** Certifies phones for an upgrade or a trade-in. */
export const tradeInVariant: TenantVariant = {
  ...common,
  hideNotificationPermissionScreen: true,
  isTradeInAndUpgradeApp: true,
  isServiceRepairAndDiagnostic: false,
  isUserRegistrationAllowed: false,
  legacyRegistration: false,
  minLineNumberLength: 9,
  maxLineNumberLength: 12,
  requiredRegistrationLevel: 'appInstall',
  showContactDisclosureDialog: true,
  tabs: 'none',
};

/** Tests a phone that is to be repaired. */
export const serviceRepairAndDiagnosticsVariant: TenantVariant = {
  ...common,
  hideNotificationPermissionScreen: true,
  isTradeInAndUpgradeApp: false,
  isServiceRepairAndDiagnostic: true,
  isUserRegistrationAllowed: false,
  legacyRegistration: false,
  minLineNumberLength: 9,
  maxLineNumberLength: 12,
  requiredRegistrationLevel: 'appInstall',
  showContactDisclosureDialog: true,
  tabs: 'none',
};
