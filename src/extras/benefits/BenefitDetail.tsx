import Download from 'lucide-react-native/icons/download';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { links } from '@/platform/links';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { techSupportListContent } from '@/techSupport/listContents';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { lineIcon } from '@/ui/icons/icon';
import { useHardwareBackPress } from '@/ui/navigation/useHardwareBackPress';
import { Body1, Title3Emphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { EnrolledBenefit } from '../enrolledBenefits';
import { NoticeBox } from '../NoticeBox';
import { EnrolledBenefitIcon } from './EnrolledBenefitCard';

const DownloadIcon = lineIcon(Download);

/** The gateway knows this benefit only by its English title. */
const helpDesk = 'Personal Help Desk';

/** The system denies knowing apps that the build doesn't name, and opens them all the same. */
async function openStorePath(link: string): Promise<void> {
  try {
    const canOpen = await links.canOpenURL(link);
    await links
      .openURL(link)
      .catch((error) => console.error(`Unable to openUrl ${JSON.stringify(error)} ${canOpen}`));
  } catch (error) {
    console.error(`An error occurred ${JSON.stringify(error)}`);
  }
}

export function BenefitDetail({ benefit, onClose }: { benefit: EnrolledBenefit; onClose: () => void }) {
  const { closeButtonColor } = useTheme().colors;
  useHardwareBackPress({ onHardwareBackPress: onClose });

  if (benefit.title === helpDesk) {
    return (
      <DeviceSupportModal
        visible
        openListProps={techSupportListContent(closeButtonColor)}
        onDismiss={onClose}
      />
    );
  }
  const open = () => {
    void openStorePath(benefit.targetUrl ?? '');
    onClose();
  };
  return (
    <NoticeBox visible accessibilityLabel={benefit.title} onClose={onClose} closesAt="flex-start">
      <EnrolledBenefitIcon benefit={benefit} size={90} />
      <Title3Emphasized accessibilityRole="header" style={[styles.text, styles.title]}>
        {benefit.title}
      </Title3Emphasized>
      <Body1 style={styles.text}>{benefit.description}</Body1>
      <DarkButton
        Icon={DownloadIcon}
        title={localize('BUTTON')('Download or Open in the App')}
        onPress={open}
      />
    </NoticeBox>
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' }, title: { fontSize: 24, lineHeight: 30 } });
