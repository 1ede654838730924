import { useCloudBackupInitialScreen } from '@/backup/useCloudBackupInitialScreen';
import type { ScreenProps } from '@/config/routes';
import { startManageStorageActivity } from '@/platform/androidSettings';
import { useAnalytics } from '@/services/analytics/analytics';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { AlertPrimaryActionTappedEvent } from '../alertEvents';
import { AlertScreen } from '../alertKit/AlertScreen';
import { LowStorageAlert } from './LowStorageAlert';

/** From a link the figures come as texts. */
const bytes = (figure?: number | string) => Number(figure) || 0;

/** The phone has almost no room left. */
export function LowStorageAlertScreen({ route }: ScreenProps<'LowStorageAlertScreen'>) {
  const data = route.params ?? {};
  const analytics = useAnalytics();
  const navigation = useAppNavigation();
  const { synchronossFeature } = useFeatures();
  const backup = useCloudBackupInitialScreen(navigation, 'LowStorageAlertScreen');
  const cloudStorageTotal = bytes(data.cloud_storage_total);

  const openBackup = () => {
    analytics.trackEvent(AlertPrimaryActionTappedEvent('storage', data, 'Open cloud backup'));
    // Where this tab has no backup screens, the tools' tab opens.
    navigation.navigate(backup.route, backup.params);
  };
  const openSettings = () => {
    analytics.trackEvent(AlertPrimaryActionTappedEvent('storage', data, 'Open storage settings'));
    startManageStorageActivity();
  };

  return (
    <AlertScreen>
      <LowStorageAlert
        storageUsed={bytes(data.storage_used)}
        storageTotal={bytes(data.storage_total)}
        cloudStorageUsed={data.cloud_storage_used == null ? undefined : bytes(data.cloud_storage_used)}
        cloudStorageTotal={cloudStorageTotal}
        cloudBackupAvailable={Boolean(synchronossFeature)}
        onQuickFixPress={cloudStorageTotal ? openBackup : openSettings}
      />
    </AlertScreen>
  );
}
