/*
 * Shows the switch that limits backups to Wi-Fi, with the SDK as the keeper of the setting.
 * Switching on applies at once; switching off first asks for confirmation, because backups may
 * then use mobile data.
 */
import { localize } from '@/localization/localize';
import { BackupSdk } from '@/platform/backupSdk';
import { analytics } from '@/services/analytics/analytics';
import { useAnswer } from '@/services/helpers/useAnswer';
import { showBlockingAlert } from '@/ui/alerts/showBlockingAlert';
import { ToggleItem } from '@/ui/cards/ToggleItem';
import { type BackupSource, BackupWiFiSettingToggleEvent } from '../../backupEvents';

const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Cancel has no handler, so the setting stays on; only OK runs `onConfirm`.
 */
const alertBackUpOnMobileData = (onConfirm: () => void): void =>
  showBlockingAlert(
    localize('TITLE')('Use mobile data for backups?'),
    label(
      'Using mobile data for backups may cause you to exceed your alloted data limit. Are you sure you want to continue?',
    ),
    { text: button('Cancel') },
    { text: button('OK'), onPress: onConfirm },
  );

interface WiFiItemProps {
  source: BackupSource;
  onIsWiFiConnectUpdate?: (isWifiOnly: boolean) => void;
}

export function WiFiBackupSettingToggleItem({ source, onIsWiFiConnectUpdate }: WiFiItemProps) {
  const [isWifiOnly, setWifiOnly] = useAnswer(BackupSdk.isBackupOnWifiOnly, false);

  // Reached directly when switching on, and through the alert when switching off, so a cancelled
  // alert tracks no event.
  function apply(value: boolean): void {
    analytics.trackEvent(BackupWiFiSettingToggleEvent(value, source));
    onIsWiFiConnectUpdate?.(value);
    setWifiOnly(value);
    // The switch has already moved by now. If the SDK rejects the change, it moves back: a failed
    // `true` shows `false` again.
    BackupSdk.enableBackupOnWifiOnly(value).catch(() => setWifiOnly(!value));
  }

  return (
    <ToggleItem
      title={label('Back up on Wi-Fi only')}
      subTitle={label('Only perform a backup when connected to a Wi-Fi network to limit mobile data usage')}
      isEnabled={isWifiOnly}
      onValueChange={(value) => (value ? apply(true) : alertBackUpOnMobileData(() => apply(false)))}
    />
  );
}
