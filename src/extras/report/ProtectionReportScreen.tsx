import { useCallback } from 'react';
import { useCloudBackupInitialScreen } from '@/backup/useCloudBackupInitialScreen';
import { Benefit } from '@/config/benefits';
import type { ScreenProps } from '@/config/routes';
import { isAndroid } from '@/platform/operatingSystem';
import { useAnalytics } from '@/services/analytics/analytics';
import { EnableFeatureTapped } from '@/services/analytics/campaignEvents';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useEnabledBenefits } from '../hub/useBenefitLists';
import { useReadOnFocus } from '../useReadOnFocus';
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
  return useFeatures().protectionReportFeature && benefits.length > 0 ? benefits : undefined;
}

/** What the tools did in the past 30 days. A card comes when its figures have. */
export function ProtectionReportScreen({ route }: ScreenProps<'ProtectionReportScreen'>) {
  const ownBenefits = useOwnBenefits();
  const { enabledBenefits = ownBenefits, speedCheckUrl } = route.params ?? {};
  const navigation = useAppNavigation();
  const analytics = useAnalytics();
  const backupScreen = useCloudBackupInitialScreen(navigation, 'SecureBackupReport');
  const counts = useReadOnFocus(
    useCallback(async () => enabledBenefits && fetchProtectionReport(enabledBenefits), [enabledBenefits]),
  );
  const speed = useReadOnFocus(fetchSpeedCheckProtectionReport);
  const backups = useReadOnFocus(fetchSecureBackupProtectionReport);

  const has = (benefit: Benefit) => enabledBenefits?.includes(benefit);
  const enable = (which: string, screen: ToolScreen) => () => {
    navigation.navigate(screen);
    analytics.trackEvent(EnableFeatureTapped(which));
  };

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
          report={speed}
          onRunSpeedCheckClicked={() => navigation.navigate('SpeedTestScreen', { speedCheckUrl })}
        />
      )}
      {backups && has(Benefit.CLOUD_BACKUP) && (
        <SecureBackupReportCard
          report={backups}
          isSetUp={backupScreen.route === 'BackupHome'}
          onOpenBackup={() => navigation.navigate(backupScreen.route, backupScreen.params)}
          onEnableAutoBackupClicked={() =>
            navigation.navigate('SettingsWhenToBackup', { isFromOnboardingFlow: false })
          }
        />
      )}
    </ReportPage>
  );
}
