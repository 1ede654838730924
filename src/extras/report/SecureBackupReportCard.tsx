import { StyleSheet } from 'react-native';
import { DetailedBackupReport } from '@/backup/DetailedBackupReport';
import { getAutoBackupScheduleFrequency } from '@/backup/scheduleTexts';
import { ScheduleType } from '@/config/backupSchedule';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { BackupConfigPersistence } from '@/services/storage/backupConfigPersistence';
import { ProtectionReportInnerCard } from '@/ui/cards/ProtectionReportInnerCard';
import { formatBytesForSNCR } from '@/ui/text/formatBytes';
import { Headline } from '@/ui/text/typography';
import { UsageBar } from '../UsageBar';
import { useReadOnFocus } from '../useReadOnFocus';
import type { SecureBackupReport } from './fetchReports';
import { ReportCard, ReportLink, TileRow } from './ReportCard';
import { icons } from './reportIcons';

const label = localize('LABEL');

async function isAutoBackupOn(): Promise<boolean> {
  const frequency = await getAutoBackupScheduleFrequency(BackupConfigPersistence);
  return frequency !== null && frequency !== ScheduleType.Never;
}

interface SecureBackupReportCardProps {
  report: SecureBackupReport;
  isSetUp: boolean;
  onOpenBackup: () => void;
  onEnableAutoBackupClicked: () => void;
}

export function SecureBackupReportCard({
  report,
  isSetUp,
  onOpenBackup,
  onEnableAutoBackupClicked,
}: SecureBackupReportCardProps) {
  const isAutomatic = useReadOnFocus(isAutoBackupOn) ?? false;
  const hasBackups = isSetUp && report.totalBackup > 0;
  const showsAutoBackup = isAndroid && hasBackups;
  return (
    <ReportCard title={localize('TITLE')('Secure Backup')}>
      <TileRow>
        <ProtectionReportInnerCard
          Icon={isSetUp ? icons.Backups : icons.BackupsOff}
          count={report.totalBackup}
          enabled={isSetUp}
          text={isSetUp ? label('Total Backups') : label('Backup run')}
        />
        {showsAutoBackup && (
          <ProtectionReportInnerCard
            isAutoBackupCard
            Icon={isAutomatic ? icons.AutoBackup : icons.AutoBackupOff}
            count={report.autoBackup}
            enabled={isAutomatic}
            text={report.autoBackup === 0 ? label('Auto Backup') : label('Total Auto Backups')}
          />
        )}
      </TileRow>
      {showsAutoBackup && !isAutomatic && (
        <ReportLink text={label('Enable Auto Backup')} onPress={onEnableAutoBackupClicked} />
      )}
      {hasBackups ? (
        <Usage {...report} />
      ) : (
        <ReportLink text={isSetUp ? label('Backup Now') : label('Setup Backup Now')} onPress={onOpenBackup} />
      )}
    </ReportCard>
  );
}

const Usage = ({ usedStorage, totalStorage, photos, videos, documents, music }: SecureBackupReport) => (
  <>
    <Headline style={styles.usage}>
      {label('As of {{monthAndYear}}, {{backedUpDataSize}} of {{totalDataSize}} used', {
        monthAndYear: new Date().toLocaleDateString('en-US', { month: 'long', year: 'numeric' }),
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
