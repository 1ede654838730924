/*
 * Builds the functions that open the tools. A tap on a card goes through onClick, which finds the
 * event and the opening in one table, tracks the first and then runs the second. Links use the
 * bare openers for most tools and thereby skip the tracking and the check of the connection. The
 * set is memoised, so its functions stay the same until the navigation, the backup route, the
 * benefits or the speed check's data change.
 */
import { useMemo } from 'react';
import { useCloudBackupInitialScreen } from '@/backup/useCloudBackupInitialScreen';
import { Benefit } from '@/config/benefits';
import { actionOpenBackgroundPhotoBackup, actionOpenWhenToBackup } from '@/config/linkActions';
import { startManageStorageActivity } from '@/platform/androidSettings';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ProtectionReportTapped } from '@/services/analytics/campaignEvents';
import type { AnalyticsEvent } from '@/services/analytics/events';
import { useFeatures } from '@/services/features/features';
import { isNetworkConnected } from '@/services/helpers/connectivity';
import { ignore } from '@/services/helpers/ignore';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { hasBackgroundLocation } from '@/services/permissions/hasBackgroundLocation';
import { appRating } from '@/services/rating/appRating';
import { isSpeedCheckEnabledForInAppRating } from '@/services/rating/launchCounts';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { triggerHistory } from '@/services/rating/triggerHistory';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { DynamicCardHelperBtnType } from '../backupCard/HelperButton';
import { useSpeedCheckUrl } from '../speedCheck/useSpeedCheckUrl';
import { Tool } from '../tools/featureTools';
import { openFindMyDevice } from '../tools/openFindMyDevice';
import * as events from './extrasEvents';
import { showNoInternetConnectionAlert } from './showNoInternetConnectionAlert';

type Opening = [event: () => AnalyticsEvent, open: () => unknown];

/**
 * Tracking comes first, so a tap counts even when the opening fails or the phone is offline.
 * Awaiting open passes its rejection on to the catch in onClick.
 */
async function tap([event, open]: Opening): Promise<void> {
  analytics.trackEvent(event());
  await open();
}

/**
 * The connection is checked at the tap, not when the table is built. The result of open is
 * returned so that tap can wait for it.
 */
const whenConnected = (open: () => unknown) => async () =>
  (await isNetworkConnected()) ? open() : showNoInternetConnectionAlert();

async function countSpeedCheck(): Promise<void> {
  if (!(await isSpeedCheckEnabledForInAppRating())) return;
  // Runs a second later and outside the awaited chain, so it needs a catch of its own.
  setTimeout(() => appRating(false, ReviewTrigger.SPEED_CHECK_COMPLETE, triggerHistory).catch(ignore), 1000);
}

/**
 * RunBackUp has no entry, because that button opens the backup without an action.
 */
const backupActions = {
  [DynamicCardHelperBtnType.WhenToBackUp]: actionOpenWhenToBackup,
  [DynamicCardHelperBtnType.BackgroundPhotoBackUp]: actionOpenBackgroundPhotoBackup,
};

export type ToolOpeners = ReturnType<typeof useToolOpeners>;

/** Where the cards of the tools screen and the links into it lead. */
export function useToolOpeners(
  navigation: AppNavigation,
  enabledBenefits: Benefit[],
  onBackFromWifiSecurityOrSpeedCheckScreen: () => void,
) {
  const backup = useCloudBackupInitialScreen(navigation, 'ExtraScreen');
  const { speedTestFeature } = useFeatures();
  const speedCheckUrl = useSpeedCheckUrl();

  return useMemo(() => {
    // Travels as a route param, which makes the params of these routes impossible to serialise.
    const wayBack = { onBackFromWifiSecurityOrSpeedCheckScreen };
    const openBackup = () => navigation.navigate(backup.route);
    const openAntivirus = () => navigation.navigate('ScanDevice');
    const openSpeedCheckInApp = () => navigation.navigate('SpeedTestScreen', { speedCheckUrl, ...wayBack });
    const openReport = () =>
      navigation.navigate('ProtectionReportScreen', { enabledBenefits, speedCheckUrl });

    // Android without background location goes to the permission screen first; iOS goes straight
    // to the scan. Both routes get the way back.
    async function openWifiSecurity() {
      const mayScan = isIOS || (await hasBackgroundLocation());
      navigation.navigate(mayScan ? 'WifiNetworkScanScreen' : 'LocationPermissionScreen', wayBack);
    }

    // Without the feature nothing is opened or counted. An external check opens as a web page that
    // isn't waited for, so the step for the rating follows even if the page fails to open.
    async function openSpeedCheck() {
      if (!speedTestFeature) return;
      if (speedTestFeature.isExternal) openWebUrl(speedTestFeature.speedUrl).catch(ignore);
      else openSpeedCheckInApp();
      await countSpeedCheck();
    }

    // The Record type demands an entry for each benefit and tool, so a new one doesn't compile
    // until it has an event and an opening. Only the speed check and the report are stopped when
    // offline.
    const openings: Record<Benefit | Tool, Opening> = {
      [Benefit.CLOUD_BACKUP]: [events.SecureBackupTappedEvent, openBackup],
      [Benefit.SPEED_CHECK]: [events.SpeedCheckTappedEvent, whenConnected(openSpeedCheck)],
      [Benefit.ANTIVIRUS]: [events.AntivirusTappedEvent, openAntivirus],
      [Benefit.WebShield]: [events.WebshieldTappedEvent, () => navigation.navigate('WebShieldScreen')],
      [Benefit.WIFI_SECURITY]: [events.WiFiSecurityTappedEvent, openWifiSecurity],
      [Tool.STORAGE_MANAGER]: [events.StorageManagerOpenedEvent, startManageStorageActivity],
      [Tool.FIND_MY_DEVICE]: [events.FindMyDeviceOpenedEvent, openFindMyDevice],
      [Tool.PROTECTION_REPORT]: [() => ProtectionReportTapped('Tools'), whenConnected(openReport)],
    };

    return {
      openBackup,
      openAntivirus,
      openWifiSecurity,
      openSpeedCheckInApp,
      onClick: (card: Benefit | Tool) => void tap(openings[card]).catch(ignore),
      // Sends its own event and bypasses onClick, so the tap isn't tracked as one on the backup
      // card too.
      onClickSecureBackupHelperBtn(button: DynamicCardHelperBtnType) {
        analytics.trackEvent(events.SetUpAutoBackUpNowTappedEvent());
        // Only BackupHome is given an action. For the button WhenToBackUp it gets backup.params
        // with action set to actionOpenWhenToBackup, replacing an action already among them; with
        // another route the same button merely opens the backup.
        if (button === DynamicCardHelperBtnType.RunBackUp || backup.route !== 'BackupHome') openBackup();
        else navigation.navigate(backup.route, { ...backup.params, action: backupActions[button] });
      },
    };
  }, [
    navigation,
    backup,
    enabledBenefits,
    speedTestFeature,
    speedCheckUrl,
    onBackFromWifiSecurityOrSpeedCheckScreen,
  ]);
}
