/*
 * Describes the campaigns as data: a list that pairs each path with the place it leads to. A
 * target is either settled while the module loads or a function of the incoming link, the features
 * and the backup setup. Whoever reads the list has to handle both forms, and has to take
 * undefined, as a value or as a result, to mean that nothing opens. The paths carry no scheme, so
 * it must be taken off before a comparison and put back before opening.
 */
import type { Features } from '@/config/features/featureTypes';
import { linkActions, linkPaths } from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid, isIOS } from '@/platform/operatingSystem';

/** Where a campaign leads: a path under `fallback`, which opens when the path itself can't. */
interface CampaignTarget {
  fallback: string;
  path: string;
  /**
   * Names what was opened: an action such as `openSpeedCheck`, or the part below the fallback,
   * such as `backup/home`.
   */
  which: string;
}

export interface Campaign {
  path: string;
  /** The target, or nothing when the phone, the tenant or its features don't have it. Only a function waits for the state. */
  target: CampaignTarget | undefined | ((state: CampaignState) => CampaignTarget | undefined);
  /** A tapped notice of the app itself rather than a campaign; reported as such. */
  isNotice?: boolean;
}

interface CampaignState {
  /** The incoming link without the tenant's scheme. */
  link: string;
  features: Features;
  isBackupSetupComplete: boolean;
}

const backupHome = `${linkPaths.extras}backup/home/`;
const toolsScreen = `${linkPaths.extras}ExtraScreen/`;
/**
 * Comes from the tenant's key and chooses between the `qbhome` and `qb3` screens for self-help and
 * live help.
 */
const isHomeEdition = whiteLabelConfiguration.whiteLabelKey === 'qb_home';

/**
 * The fallback `home/my_devices/qb3/devices` with `openSelfHelpCentre` gives the path
 * `home/my_devices/qb3/devices?action=openSelfHelpCentre`.
 */
const withAction = (fallback: string, action: string): CampaignTarget => ({
  fallback,
  path: `${fallback}?action=${action}`,
  which: action,
});

/**
 * The feature and the action are fixed when the list is built, while the feature's value is read
 * only when the returned function gets the state. A falsy value gives no target.
 */
const tool =
  (feature: keyof Features, action: string) =>
  ({ features }: CampaignState) =>
    features[feature] ? withAction(toolsScreen, action) : undefined;

/**
 * All three conditions must hold. `isOffered` carries the check of the system and is settled at
 * load: on iOS the automatic backup has no target, whatever the state says.
 */
const backupTool =
  (isOffered: boolean, action: string) =>
  ({ features, isBackupSetupComplete }: CampaignState) =>
    isOffered && features.synchronossFeature && isBackupSetupComplete
      ? withAction(backupHome, action)
      : undefined;

/**
 * Self-help, live help and the consent have settled targets, so they can open without waiting for
 * the features. The consent's target is undefined for a tenant that has it turned off.
 */
export const campaigns: readonly Campaign[] = [
  {
    path: linkPaths.backup,
    // The setup decides where the link leads, not whether it opens: to `backup/home` when
    // complete, otherwise to `GetStarted`. Only a missing feature leaves it without a target.
    target: ({ features, isBackupSetupComplete }) => {
      const which = isBackupSetupComplete ? 'backup/home' : 'GetStarted';
      const fallback = linkPaths.extras;
      return features.synchronossFeature ? { fallback, path: fallback + which, which } : undefined;
    },
  },
  { path: linkPaths.companionApp, target: backupTool(true, linkActions.openCompanionApp) },
  { path: linkPaths.setupAutoBackup, target: backupTool(isAndroid, linkActions.openWhenToBackup) },
  {
    path: linkPaths.backgroundPhotoBackup,
    target: backupTool(isIOS, linkActions.openBackgroundPhotoBackup),
  },
  {
    path: linkPaths.antivirus,
    // The bare link is the one that the app's own antivirus notices open; it leads to the scan by itself.
    target: ({ link, features }) =>
      isAndroid && link !== linkPaths.antivirus && features.avastFeature
        ? withAction(toolsScreen, linkActions.openAntivirus)
        : undefined,
  },
  { path: linkPaths.wifiSecurity, target: tool('avastWifiSecurityFeature', linkActions.openWifiSecurity) },
  { path: linkPaths.speedCheck, target: tool('speedTestFeature', linkActions.openSpeedCheck) },
  {
    path: linkPaths.safeBrowsing,
    // Written out because it leads to a path of its own under the extras and not to an action on
    // the tools screen.
    target: ({ features }) => {
      const which = 'safe_browsing/home/';
      const fallback = linkPaths.extras;
      return isIOS && features.isAvastWebShieldFeatureEnabled
        ? { fallback, path: fallback + which, which }
        : undefined;
    },
  },
  { path: linkPaths.speedCheckShortcut, target: tool('speedTestFeature', linkActions.openSpeedCheck) },
  {
    path: linkPaths.wifiSecurityShortcut,
    target: tool('avastWifiSecurityFeature', linkActions.openWifiSecurity),
  },
  {
    path: linkPaths.protectionReportShortcut,
    target: tool('protectionReportFeature', linkActions.openProtectionReport),
    isNotice: true,
  },
  {
    path: linkPaths.protectionReport,
    target: tool('protectionReportFeature', linkActions.openProtectionReport),
  },
  {
    path: linkPaths.selfHelpCentre,
    target: withAction(
      linkPaths.myDevices + (isHomeEdition ? 'qbhome/devices' : 'qb3/devices'),
      linkActions.openSelfHelpCentre,
    ),
  },
  {
    path: linkPaths.liveHelpOverlay,
    target: withAction(
      isHomeEdition ? linkPaths.dashboardQBHomeScreen : linkPaths.dashboardQB3Screen,
      linkActions.openLiveHelpOverlay,
    ),
  },
  {
    path: linkPaths.econsent,
    target: whiteLabelConfiguration.isElectronicConsentEnabled
      ? withAction(linkPaths.dashboardQB3Screen, linkActions.openEConsent)
      : undefined,
  },
];
