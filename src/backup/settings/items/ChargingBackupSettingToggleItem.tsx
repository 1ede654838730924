/*
 * Shows the switch that limits backups to times when the phone is charging. The stored setting is
 * read on load, after the default has been written if the caller asks for it. A press updates the
 * screen and the caller at once and then stores the value.
 */
import { useEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { ToggleItem } from '@/ui/cards/ToggleItem';
import { BackupChargingSettingToggleEvent, type BackupSource } from '../../backupEvents';

const label = localize('LABEL');

interface ChargingItemProps {
  source: BackupSource;
  /** Starts from the system's default: on for Android, off for an iPhone. */
  shouldSetDefaultState?: boolean;
  /**
   * Called for the user's choice only; the value found on load isn't reported.
   */
  onIsChargingConnectUpdate?: (isChargingOnly: boolean) => void;
}

export function ChargingBackupSettingToggleItem({
  source,
  shouldSetDefaultState = false,
  onIsChargingConnectUpdate,
}: ChargingItemProps) {
  const persistence = usePersistence();
  const [isChargingOnly, setChargingOnly] = useState(false);
  useEffect(() => {
    async function load() {
      // Written before the read below, so that the switch shows the default. If the write fails,
      // the read still runs and shows what is stored.
      if (shouldSetDefaultState) await persistence.setBackupOnChargingOnly(isAndroid).catch(ignore);
      setChargingOnly(await persistence.isBackupInChargingOnly());
    }
    load().catch(ignore);
  }, [persistence, shouldSetDefaultState]);

  function apply(value: boolean): void {
    analytics.trackEvent(BackupChargingSettingToggleEvent(value, source));
    setChargingOnly(value);
    onIsChargingConnectUpdate?.(value);
    // Not awaited, so the switch doesn't wait for the storage.
    persistence.setBackupOnChargingOnly(value).catch(ignore);
  }

  return (
    <ToggleItem
      title={label('Back up when charging only')}
      subTitle={label('Only perform a backup when connected to a power source')}
      isEnabled={isChargingOnly}
      onValueChange={apply}
    />
  );
}
