/*
 * Decides for each campaign link in its map what opens, if anything. A handler gets the tap,
 * checks what its tool needs, such as the system, a tenant setting, a feature or the finished
 * backup setup, and then passes a target to one of two functions that open and track it. The
 * target holds the full link, a fallback and a name for the report. Small factories make the
 * handlers that differ only in feature and action; the others are written out. Features are asked
 * for at each tap, not at load.
 */
import type { Features } from '@/config/features/featureTypes';
import {
  actionOpenAntivirus,
  actionOpenBackgroundPhotoBackup,
  actionOpenCompanionApp,
  actionOpenEConsent,
  actionOpenLiveHelpOverlay,
  actionOpenProtectionReport,
  actionOpenSelfHelpCentre,
  actionOpenSpeedCheck,
  actionOpenWhenToBackup,
  actionOpenWifiSecurity,
} from '@/config/linkActions';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { getFeatures } from '@/services/features/features';
import { hasBackgroundLocation } from '@/services/permissions/hasBackgroundLocation';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import * as urls from './campaignUrls';
import {
  type CampaignTap,
  type CampaignTarget,
  handleAndTrackDeeplink,
  handleAndTrackNotificationClick,
} from './openAndTrack';

/** Does nothing where the phone, the tenant or its features don't have what the link names. */
type Handler = (tap: CampaignTap) => Promise<void>;

const backupHome = `${urls.deepLinkToExtras}backup/home/`;
/**
 * The slash is added here, so that an action follows as `ExtraScreen/?action=openSpeedCheck`.
 */
const toolsScreen = `${urls.deepLinkToExtraScreen}/`;
const edition = whiteLabelConfiguration.tabs === 'qb-like' ? 'qb3' : 'qbhome';

/**
 * A feature counts as present when its value is truthy, so an empty object will do. A failed
 * request counts as absent, and the handlers that depend on it then do nothing instead of
 * rejecting.
 */
const has = (feature: keyof Features): Promise<boolean> =>
  getFeatures().then(
    (features) => Boolean(features[feature]),
    () => false,
  );

/**
 * With a fallback ending in `backup/home/` and the action `openCompanionApp`, the link ends in
 * `backup/home/?action=openCompanionApp`.
 */
const withAction = (fallback: string, action: string): CampaignTarget => ({
  fallback,
  link: `${fallback}?action=${action}`,
  which: action,
});

/**
 * Here `which` is both the end of the link and the reported name. It is appended without a
 * separator, so the base has to end in a slash.
 */
const underExtras = (which: string): CampaignTarget => ({
  fallback: urls.deepLinkToExtras,
  link: urls.deepLinkToExtras + which,
  which,
});

/**
 * Makes a handler that opens an action on the tools screen if the feature is on. `open` decides
 * how the tap is tracked: as a deep link by default, or as a notification click.
 */
const tool =
  (feature: keyof Features, action: string, open = handleAndTrackDeeplink): Handler =>
  async (tap) => {
    if (await has(feature)) await open(tap, withAction(toolsScreen, action));
  };

/**
 * Makes a handler for an action on the backup home. The system flag is fixed when the handler is
 * made and is checked first, so on the other system neither the features nor the storage is read.
 */
const backupTool =
  (action: string, isOnThisSystem = true): Handler =>
  async (tap) => {
    if (!isOnThisSystem || !(await has('synchronossFeature'))) return;
    if (!(await BackupConfigPersistence.isBackupSetupComplete())) return;
    await handleAndTrackDeeplink(tap, withAction(backupHome, action));
  };

/**
 * Unlike the backup tools above, this link also opens before the setup is complete; it then leads
 * to `GetStarted` instead of the backup home.
 */
const handleBackupCampaignUrl: Handler = async (tap) => {
  if (!(await has('synchronossFeature'))) return;
  const isSetUp = await BackupConfigPersistence.isBackupSetupComplete();
  await handleAndTrackDeeplink(tap, underExtras(isSetUp ? 'backup/home' : 'GetStarted'));
};
const handleCompanionAppCampaignUrl = backupTool(actionOpenCompanionApp);
const handleAutobackupCampaignUrl = backupTool(actionOpenWhenToBackup, isAndroid);
const handleBackgroundPhotoBackupCampaignurl = backupTool(actionOpenBackgroundPhotoBackup, isIOS);

/** The bare link is the one that the app's own antivirus notices open; it leads to the scan by itself. */
const handleAntivirusCampaignUrl: Handler = async (tap) => {
  if (isAndroid && tap.link !== tap.campaignUrl) await tool('avastFeature', actionOpenAntivirus)(tap);
};

const handleSafeBrowsingCampaignUrl: Handler = async (tap) => {
  // The system is checked first, so Android doesn't ask for the features at all.
  if (!isIOS || !(await has('isAvastWebShieldFeatureEnabled'))) return;
  await handleAndTrackDeeplink(tap, underExtras('safe_browsing/home/'));
};

/**
 * Serves the home screen shortcut directly, and the campaign link through the handler below, which
 * first changes `isToolOpened` in the tap.
 */
const handleWifiSecurityShortcutUrl = tool('avastWifiSecurityFeature', actionOpenWifiSecurity);

/** The link table opens the Wi-Fi scan without asking for the location that it needs. */
const handleWifiSecurityCampaignUrl: Handler = async (tap) =>
  handleWifiSecurityShortcutUrl({
    ...tap,
    isToolOpened: tap.isToolOpened && (await hasBackgroundLocation()),
  });

const handleSpeedCheckCampaignUrl = tool('speedTestFeature', actionOpenSpeedCheck);
const handleSpeedCheckShortcutUrl = tool('speedTestFeature', actionOpenSpeedCheck);

const handleProtectionReportCampaignUrl = tool('protectionReportFeature', actionOpenProtectionReport);
/**
 * Opens the same report as the handler above, but tracks the tap as a click on a notification. The
 * map gives it to the shortcut's URL.
 */
const handleProtectionReportDeeplinkUrl = tool(
  'protectionReportFeature',
  actionOpenProtectionReport,
  handleAndTrackNotificationClick,
);

/**
 * Needs no feature, so it opens even while the features are still loading.
 */
const handleSelfHelpCentreCampaignUrl: Handler = (tap) =>
  handleAndTrackDeeplink(
    tap,
    withAction(`${urls.deepLinkToMyDevices}${edition}/devices`, actionOpenSelfHelpCentre),
  );

const handleLiveHelpOverlayCampaignUrl: Handler = (tap) =>
  handleAndTrackDeeplink(
    tap,
    withAction(`${urls.deepLinkToDashboard}${edition}/dashboard_screen`, actionOpenLiveHelpOverlay),
  );

const handleEConsentCampaignUrl: Handler = async (tap) => {
  if (!whiteLabelConfiguration.isElectronicConsentEnabled) return;
  // The edition is fixed to `qb3` here, while the two handlers above follow the tenant's tabs.
  const dashboard = `${urls.deepLinkToDashboard}qb3/dashboard_screen`;
  await handleAndTrackDeeplink(tap, withAction(dashboard, actionOpenEConsent));
};

/**
 * The keys are full links with the tenant's scheme and without a query, so a link such as
 * `features/backup?utm=1` has to lose its query before the lookup.
 */
export const campaignHandlers: ReadonlyMap<string, Handler> = new Map([
  [urls.backupCampaignUrl, handleBackupCampaignUrl],
  [urls.companionAppCampaignUrl, handleCompanionAppCampaignUrl],
  [urls.autobackupCampaignUrl, handleAutobackupCampaignUrl],
  [urls.backgroundPhotoBackupCampaignurl, handleBackgroundPhotoBackupCampaignurl],
  [urls.antivirusCampaignUrl, handleAntivirusCampaignUrl],
  [urls.wifiSecurityCampaignUrl, handleWifiSecurityCampaignUrl],
  [urls.speedCheckCampaignUrl, handleSpeedCheckCampaignUrl],
  [urls.safeBrowsingCampaignUrl, handleSafeBrowsingCampaignUrl],
  [urls.speedCheckShortcutUrl, handleSpeedCheckShortcutUrl],
  [urls.wifiSecurityShortcutUrl, handleWifiSecurityShortcutUrl],
  [urls.protectionReportShortcutUrl, handleProtectionReportDeeplinkUrl],
  [urls.protectionReportCampaignUrl, handleProtectionReportCampaignUrl],
  [urls.selfHelpCentreCampaignUrl, handleSelfHelpCentreCampaignUrl],
  [urls.liveHelpOverlayCampaignUrl, handleLiveHelpOverlayCampaignUrl],
  [urls.econsentCampaignUrl, handleEConsentCampaignUrl],
]);
