/*
 * Shows an icon for each extra tool that is switched on, in a dashboard card that reports taps as
 * EXTRA_CARD.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isAndroid } from '@/platform/operatingSystem';
import { useFeatures } from '@/services/features/features';
import { BackupIcon } from '@/ui/icons/BackupIcon';
import { AntiVirusIcon, CloudBackupIcon, SpeedCheckIcon } from '@/ui/icons/toolIcons';
import { DashboardCardType } from '../stack/dashboardCardType';
import { CardFrame, type DashboardCardProps } from './CardFrame';
import { IconRow } from './IconRow';

const type = DashboardCardType.EXTRA_CARD;

/** The tools that the feature set switches on. */
export function ExtraCard({ onPress, ...texts }: DashboardCardProps) {
  const { synchronossFeature, avastFeature, speedTestFeature } = useFeatures();
  // A tenant with a backup illustration of its own gets BackupIcon, the others the general cloud.
  const Backup = whiteLabelConfiguration.extrasBackupIconImage ? BackupIcon : CloudBackupIcon;
  // Tools that are off leave a falsy entry, which the filter drops. Antivirus needs Android as
  // well as its feature. With backup and speed test alone, two icons remain and the row may not
  // wrap.
  const icons = [
    synchronossFeature && { key: 'backup', icon: <Backup /> },
    isAndroid && avastFeature && { key: 'antivirus', icon: <AntiVirusIcon /> },
    speedTestFeature && { key: 'speed', icon: <SpeedCheckIcon /> },
  ].filter((icon) => !!icon);
  return (
    <CardFrame {...texts} type={type} verticalParallaxAmount={0.1} onPress={() => onPress(type)}>
      <IconRow icons={icons} canWrap={icons.length === 3} />
    </CardFrame>
  );
}
