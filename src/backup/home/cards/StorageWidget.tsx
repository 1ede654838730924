/*
 * Shows the cloud usage together with the times of the last and the next backup. The usage arrives
 * through an SDK listener that is set up before the request is sent. The times are read from
 * persistence by a hook, which reads the last backup again when its record is stored. Failed
 * requests and reads are ignored, so the texts or figures already on the card stay.
 */
import { useCallback, useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { usePersistence } from '@/services/storage/backupConfigPersistence';
import { onValueStored } from '@/services/storage/storedValues';
import { useFrontEffect } from '@/ui/navigation/useFrontEffect';
import { Separator } from '@/ui/text/Separator';
import { Body, Caption1, Title3 } from '@/ui/text/typography';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { formatDate } from '../../scheduleTexts';
import { addFetchStorageListener, type CloudUsage, fetchStorage, usageOf } from '../../sdkEvents';
import { Usage } from '../../storage/Usage';
import { is24HourClock } from '../../timeTexts';
import { formatLastBackupDate, getPartialStatus } from '../lastBackupTexts';
import { CardColumn, HomeCard } from './HomeCard';

const label = localize('LABEL');
/**
 * The texts that stand until a read succeeds; the second is also handed to `formatDate` along with
 * the schedule.
 */
const noneRun = label('No backups have been run on this device');
const noneScheduled = label('No backup has been scheduled');

export function StorageWidget({ onStorageWidgetPressed }: { onStorageWidgetPressed: () => void }) {
  const { colors } = useTheme();
  const { last, next } = useBackupTimes();
  // Undefined until the first storage event, and passed to `Usage` as such.
  const [usage, setUsage] = useState<CloudUsage>();
  useEffect(() => {
    const subscription = addFetchStorageListener(({ used, total }) => setUsage(usageOf(used, total)));
    fetchStorage().catch(ignore);
    return () => subscription.remove();
  }, []);

  return (
    <HomeCard testID="StorageWidget" onPress={onStorageWidgetPressed}>
      <CardColumn>
        <Title3>{localize('TITLE')('Storage')}</Title3>
        <Usage usage={usage} />
        <Caption>{label('LAST BACKUP')}</Caption>
        <Body>{last}</Body>
        <Separator color={colors.separator} />
        <Caption>{isAndroid ? label('NEXT BACKUP') : label('NEXT BACKUP REMINDER')}</Caption>
        <Body>{next}</Body>
      </CardColumn>
    </HomeCard>
  );
}

/**
 * Returns texts that are ready to draw, so the card needs no case for a missing time.
 */
function useBackupTimes() {
  const persistence = usePersistence();
  const [last, setLast] = useState(noneRun);
  const [next, setNext] = useState(noneScheduled);
  // The callback keeps its identity as long as `persistence` does, so the redraw after `setLast`
  // or `setNext` doesn't hand the hook a new effect.
  useFrontEffect(
    useCallback(() => {
      async function readLast() {
        const record = await persistence.getLastBackupState();
        // Without a dated record the current text stays, which at first says that no backup has
        // been run.
        if (!record?.dateTime) return;
        // A partial backup of today at 21:05 on a 12-hour clock reads "Today at 9:05 PM
        // (partial)"; for a full one the suffix is an empty text.
        setLast(formatLastBackupDate(record.dateTime, await is24HourClock()) + getPartialStatus(record));
      }
      // Not awaited, so the schedule below is shown even if this read fails.
      readLast().catch(ignore);
      persistence
        .getSchedule()
        .then((schedule) => formatDate(schedule, noneScheduled))
        .then(setNext, ignore);
      // Catches a backup that ends while the card is in view. The schedule has no such listener
      // here and is read when the effect runs.
      return onValueStored(storageKeys.lastBackup, () => void readLast().catch(ignore));
    }, [persistence]),
  );
  return { last, next };
}

const Caption = styled(Caption1, { letterSpacing: 1.5, marginTop: 8, marginBottom: -4 });
