// What a link asks the opened screen to do: its `action` parameter.

export const actionOpenAntivirus = 'openAntivirus';
/**
 * Links carry this text, not the constant's name. The constant can be renamed freely, but with
 * another text a link that was already sent would no longer match.
 */
export const actionOpenWifiSecurity = 'openWifiSecurity';
export const actionOpenSpeedCheck = 'openSpeedCheck';
export const actionOpenProtectionReport = 'openProtectionReport';
export const actionOpenWhenToBackup = 'openWhenToBackup';
export const actionOpenBackgroundPhotoBackup = 'openBackgroundPhotoBackup';
export const actionOpenCompanionApp = 'openCompanionApp';
export const actionOpenSelfHelpCentre = 'openSelfHelpCentre';
export const actionOpenLiveHelpOverlay = 'openLiveHelpOverlay';
export const actionOpenEConsent = 'openEConsent';
