/*
 * Loads three independent reports and shows a card for each tool among the user's benefits. The
 * benefits come from the route or, without them, from the install, and they decide both what the
 * scan request asks for and which cards may appear. A loader's value is undefined while there is
 * no answer and null when there is no such report, and the cards, the spinner and the error view
 * all rest on this difference.
 */
import { useCallback } from 'react';
import { useCloudBackupInitialScreen } from '@/backup/useCloudBackupInitialScreen';
import { Benefit } from '@/config/benefits';
import type { ScreenProps } from '@/config/routes';
import { isAndroid } from '@/platform/operatingSystem';
import { useAnalytics } from '@/services/analytics/analytics';
import { EnableFeatureTapped } from '@/services/analytics/campaignEvents';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import { useLoadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useEnabledBenefits } from '../hub/useBenefitLists';
import { AntivirusReportCard } from './AntivirusReportCard';
import {
  fetchProtectionReport,
  fetchSecureBackupProtectionReport,
  fetchSpeedCheckProtectionReport,
} from './fetchReports';
import { ReportPage } from './ReportPage';
import { SafeBrowsingReportCard } from './SafeBrowsingReportCard';
import { SecureBackupReportCard } from './SecureBackupReportCard';
import { SpeedCheckReportCard } from './SpeedCheckReportCard';
import { WiFiSecurityReportCard } from './WiFiSecurityReportCard';

type ToolScreen = 'ScanDevice' | 'WebShieldScreen' | 'LocationPermissionScreen' | 'WifiNetworkScanScreen';

/** For a link, which names none. Absent until they are known, and where the install has no report. */
function useOwnBenefits(): Benefit[] | undefined {
  const benefits = useEnabledBenefits();
  // An empty list becomes undefined as well, so the scan request waits until there is a benefit to
  // ask about.
  return useFeatures().protectionReportFeature && benefits.length > 0 ? benefits : undefined;
}

/** What the tools did in the past 30 days. A card comes when its figures have. */
export function ProtectionReportScreen({ route }: ScreenProps<'ProtectionReportScreen'>) {
  const ownBenefits = useOwnBenefits();
  // The default steps in only when the route leaves the benefits undefined. An empty list from the
  // route stays empty, and then no card appears.
  const { enabledBenefits = ownBenefits, speedCheckUrl } = route.params ?? {};
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const backupScreen = useCloudBackupInitialScreen(navigation, 'SecureBackupReport');
  // Without benefits this resolves to undefined and sends no request. The callback has to change
  // with the benefits, or it would go on using the list of an earlier render.
  const scans = useLoadOnFocus(
    useCallback(async () => enabledBenefits && fetchProtectionReport(enabledBenefits), [enabledBenefits]),
  );
  const speedChecks = useLoadOnFocus(fetchSpeedCheckProtectionReport);
  const backupRuns = useLoadOnFocus(fetchSecureBackupProtectionReport);
  const [counts, speed, backups] = [scans.value, speedChecks.value, backupRuns.value];
  // Null isn't lacking: an install without speed checks or without the backup report gets null,
  // which brings no card, no spinner and no error.
  const lacking = [scans, speedChecks, backupRuns].filter(({ value }) => value === undefined);
  const failed = lacking.filter(({ status }) => status === 'failed');
  // Only the loaders that failed are asked again; a report that has arrived or is still under way
  // is left alone.
  const tryAgain = () => {
    for (const { ask } of failed) ask();
  };

  const has = (benefit: Benefit) => enabledBenefits?.includes(benefit);
  // Makes the handler for one card's link. The name goes to analytics and not to the user, so it
  // isn't localized.
  const enable = (which: string, screen: ToolScreen) => () => {
    navigation.navigate(screen);
    analytics.trackEvent(EnableFeatureTapped(which));
  };

  // The cards don't wait for each other, as each needs only its own figures and its benefit. The
  // spinner goes before the error: with one report failed and another still being asked for, the
  // spinner shows, and the error view comes once none is being asked for.
  return (
    <ReportPage onBack={navigation.goBack}>
      {counts && has(Benefit.ANTIVIRUS) && (
        <AntivirusReportCard counts={counts} onEnableFeaturesClicked={enable('Antivirus', 'ScanDevice')} />
      )}
      {counts && has(Benefit.WebShield) && (
        <SafeBrowsingReportCard
          sitesBlocked={counts.maliciousSitesCount}
          onEnableFeaturesClicked={enable('Safe Browsing', 'WebShieldScreen')}
        />
      )}
      {counts && has(Benefit.WIFI_SECURITY) && (
        <WiFiSecurityReportCard
          counts={counts}
          onEnableFeaturesClicked={enable(
            'WiFi Security',
            isAndroid ? 'LocationPermissionScreen' : 'WifiNetworkScanScreen',
          )}
        />
      )}
      {speed && has(Benefit.SPEED_CHECK) && (
        <SpeedCheckReportCard
          speedChecksOnWifi={speed.numberOfRunsOnWifi}
          speedChecksOnMobile={speed.numberOfRunsOnMobile}
          fastestResult={speed.maxSpeed}
          averageResult={speed.avgSpeed}
          slowestResult={speed.minSpeed}
          onRunSpeedCheckClicked={() => navigation.navigate('SpeedTestScreen', { speedCheckUrl })}
        />
      )}
      {backups && has(Benefit.CLOUD_BACKUP) && (
        <SecureBackupReportCard
          totalBackupsCount={backups.totalBackup}
          autoBackupsCount={backups.autoBackup}
          storage={backups}
          isSetUp={backupScreen.route === 'BackupHome'}
          onOpenBackup={() => navigation.navigate(backupScreen.route, backupScreen.params)}
          onEnableAutoBackupClicked={() =>
            navigation.navigate('SettingsWhenToBackup', { isFromOnboardingFlow: false })
          }
        />
      )}
      {lacking.some(({ status }) => status === 'asking') ? (
        <BusyIndicator size="large" />
      ) : (
        failed.length > 0 && <ErrorView retryAction={tryAgain} />
      )}
    </ReportPage>
  );
}
