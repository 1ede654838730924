/*
 * Shows the backup figures in one of three states: not set up, set up without a backup, and set up
 * with backups. The first two end in a link that opens the backup, the third in the storage used
 * and its split by kind of file. The number of automatic backups joins in on Android only, and
 * whether they are on is read here rather than passed in.
 */
import { StyleSheet } from 'react-native';
import { getAutoBackupScheduleFrequency } from '@/backup/scheduleTexts';
import { ScheduleType } from '@/config/backupSchedule';
import { localDate } from '@/localization/localDate';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { UsageBar } from '@/ui/loading/UsageBar';
import { useReadOnFocus } from '@/ui/navigation/useReadOnFocus';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Headline } from '@/ui/text/typography';
import { DetailedBackupReport } from './DetailedBackupReport';
import type { SecureBackupReport } from './fetchReports';
import { ReportCard, ReportLink, TileRow } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');

async function isAutoBackupOn(): Promise<boolean> {
  const frequency = await getAutoBackupScheduleFrequency(BackupConfigPersistence);
  // A missing schedule and one of the type Never both count as off.
  return frequency !== null && frequency !== ScheduleType.Never;
}

/** In bytes. */
type Storage = Omit<SecureBackupReport, 'totalBackup' | 'autoBackup'>;

interface SecureBackupReportCardProps {
  totalBackupsCount: number;
  autoBackupsCount: number;
  storage: Storage;
  /**
   * Decided by the caller from the screen where the backup would open; it chooses the icon, the
   * caption and the text of the link.
   */
  isSetUp: boolean;
  onOpenBackup: () => void;
  onEnableAutoBackupClicked: () => void;
}

export function SecureBackupReportCard({
  totalBackupsCount,
  autoBackupsCount,
  storage,
  isSetUp,
  onOpenBackup,
  onEnableAutoBackupClicked,
}: SecureBackupReportCardProps) {
  // Until the schedule has been read it counts as off, so the link to enable it may show for a
  // moment.
  const isAutomatic = useReadOnFocus(isAutoBackupOn) ?? false;
  // The count alone isn't enough: with 3 backups but no setup, the card offers the setup instead
  // of the usage.
  const hasBackups = isSetUp && totalBackupsCount > 0;
  // Both the second tile and its link hang on this, so neither shows before the first backup or on
  // iOS.
  const showsAutoBackup = isAndroid && hasBackups;
  return (
    <ReportCard title={localize('TITLE')('Secure Backup')}>
      <TileRow>
        <ProtectionReportInnerCard
          Icon={isSetUp ? icons.Backups : icons.BackupsOff}
          count={totalBackupsCount}
          enabled={isSetUp}
          text={isSetUp ? label('Total Backups') : label('Backup run')}
        />
        {showsAutoBackup && (
          <ProtectionReportInnerCard
            isAutoBackupCard
            Icon={isAutomatic ? icons.AutoBackup : icons.AutoBackupOff}
            count={autoBackupsCount}
            enabled={isAutomatic}
            text={autoBackupsCount === 0 ? label('Auto Backup') : label('Total Auto Backups')}
          />
        )}
      </TileRow>
      {showsAutoBackup && !isAutomatic && (
        <ReportLink text={label('Enable Auto Backup')} onPress={onEnableAutoBackupClicked} />
      )}
      {hasBackups ? (
        <Usage {...storage} />
      ) : (
        <ReportLink text={isSetUp ? label('Backup Now') : label('Setup Backup Now')} onPress={onOpenBackup} />
      )}
    </ReportCard>
  );
}

/**
 * Takes the sizes in bytes. A null size becomes 0 for the bar, while the formatter gets the null
 * itself. The month is that of the phone's clock at the time of rendering, not a date from the
 * report.
 */
const Usage = ({ usedStorage, totalStorage, photos, videos, documents, music }: Storage) => (
  <>
    <Headline style={styles.usage}>
      {label('As of {{monthAndYear}}, {{backedUpDataSize}} of {{totalDataSize}} used', {
        monthAndYear: localDate(new Date(), { month: 'long', year: 'numeric' }),
        backedUpDataSize: formatBytesForSNCR(usedStorage),
        totalDataSize: formatBytesForSNCR(totalStorage),
      })}
    </Headline>
    <UsageBar used={usedStorage ?? 0} total={totalStorage ?? 0} style={styles.bar} />
    <DetailedBackupReport
      storedPhotosSize={photos}
      storedVideosSize={videos}
      storedDocsSize={documents}
      storedMusicFilesSize={music}
    />
  </>
);

const styles = StyleSheet.create({
  usage: { fontSize: 14, textAlign: 'center' },
  bar: { width: '90%', marginVertical: 4 },
});
