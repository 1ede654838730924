/*
 * Shows used and total cloud storage, with a bar once a backup exists. While the screen has focus
 * it listens for storage events and requests fresh figures; these come through the listener, not
 * through the promise of `fetchStorage`.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { addFetchStorageListener, type CloudUsage, fetchStorage, usageOf } from '@/backup/sdkEvents';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { SecurebackUpDynamicCardBackupIcon } from '@/ui/icons/BackupIcon';
import { useHold } from '@/ui/loading/Together';
import { UsageBar } from '@/ui/loading/UsageBar';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { ToolRow } from '../parts/ToolCard';

/** How much of the cloud is used. */
export function BackUpInfo({ initialbackUp }: { initialbackUp: boolean }) {
  // Undefined means no event yet and holds the loading state; null means an event came without
  // usable figures, so the description stays out and the bar gets zeros.
  const [storage, setStorage] = useState<CloudUsage | null>();
  useHold(storage === undefined);
  useFocusEffect(
    useCallback(() => {
      // Subscribe before requesting, or a quick answer could be missed. Note that `usageOf` takes
      // used before total.
      const listener = addFetchStorageListener(({ total, used }) => setStorage(usageOf(used, total) ?? null));
      fetchStorage().catch(ignore);
      return () => listener.remove();
    }, []),
  );

  return (
    <>
      <ToolRow
        icon={<SecurebackUpDynamicCardBackupIcon />}
        name={localize('TITLE')('Secure Backup')}
        description={
          storage
            ? `${formatBytesForSNCR(storage.used)} ${localize('LABEL')('of')} ${formatBytesForSNCR(storage.total)}`
            : undefined
        }
      />
      {initialbackUp && <UsageBar used={storage?.used ?? 0} total={storage?.total ?? 0} style={styles.bar} />}
    </>
  );
}

const styles = StyleSheet.create({ bar: { marginVertical: 8 } });
