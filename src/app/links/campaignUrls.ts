/*
 * Builds the full links that campaigns arrive by and lead to, by putting the tenant's scheme in
 * front of plain paths. Some paths come from the shared configuration, the others are kept here.
 * The links are computed once, while the module loads, so they keep the scheme that the
 * configuration had then.
 */
import {
  antivirusPath,
  extraScreenPath,
  extrasPath,
  protectionReportPath,
  safeBrowsingPath,
  speedCheckPath,
  wifiSecurityPath,
} from '@/config/linkPaths';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';

// The link table opens nothing under these, so they needn't load with it at the start.
const myDevicesPath = 'home/my_devices/';
const dashboardPath = 'home/dashboard/';
const backupPath = 'features/backup';
const companionAppPath = 'features/companion_app';
const setupAutoBackupPath = 'features/setup_auto_backup';
const backgroundPhotoBackupPath = 'features/background_photo_backup';
const selfHelpCentrePath = 'features/self-help';
const liveHelpOverlayPath = 'features/live-help';
const econsentPath = 'features/econsent';

export const ownLink = (path: string): string => whiteLabelConfiguration.deepLinkSchema + path;

// Where campaigns lead
export const deepLinkToExtras = ownLink(extrasPath);
export const deepLinkToExtraScreen = ownLink(extraScreenPath);
/**
 * Ends in a slash, because the edition is appended directly, as in `home/my_devices/qb3/devices`.
 */
export const deepLinkToMyDevices = ownLink(myDevicesPath);
export const deepLinkToDashboard = ownLink(dashboardPath);

// What e-mails, text messages and web pages link to
export const backupCampaignUrl = ownLink(backupPath);
export const companionAppCampaignUrl = ownLink(companionAppPath);
export const autobackupCampaignUrl = ownLink(setupAutoBackupPath);
export const backgroundPhotoBackupCampaignurl = ownLink(backgroundPhotoBackupPath);
export const antivirusCampaignUrl = ownLink(antivirusPath);
export const wifiSecurityCampaignUrl = ownLink(wifiSecurityPath);
export const speedCheckCampaignUrl = ownLink(speedCheckPath);
export const safeBrowsingCampaignUrl = ownLink(safeBrowsingPath);
export const protectionReportCampaignUrl = ownLink(protectionReportPath);
export const selfHelpCentreCampaignUrl = ownLink(selfHelpCentrePath);
export const liveHelpOverlayCampaignUrl = ownLink(liveHelpOverlayPath);
export const econsentCampaignUrl = ownLink(econsentPath);

// What the shortcuts of the phone's home screen open
export const speedCheckShortcutUrl = ownLink('shortcuts/speed_check');
/**
 * Kept apart from the campaign's URL for the same scan, because the handlers differ: the
 * campaign's also looks at the background location.
 */
export const wifiSecurityShortcutUrl = ownLink('shortcuts/wifi_security');
/**
 * Differs from the campaign's URL so that a tap on it can be reported as a notification.
 */
export const protectionReportShortcutUrl = ownLink('shortcuts/protection_report');
