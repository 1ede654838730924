/*
 * Shows the details of an enrolled benefit over the screen, with a button that opens its target.
 * The help desk benefit gets the device support modal instead. The component keeps no visibility
 * state: it is visible while mounted, and every way out calls `closeAd`, upon which the parent has
 * to remove it.
 */
import Download from 'lucide-react-native/icons/download';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { openStorePath } from '@/services/navigation/openStorePath';
import { DeviceSupportModal } from '@/techSupport/DeviceSupportModal';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { lineIcon } from '@/ui/icons/icon';
import { useHardwareBackPress } from '@/ui/navigation/useHardwareBackPress';
import { Body1, Title3Emphasized } from '@/ui/text/typography';
import type { EnrolledBenefit } from '../enrolledBenefits';
import { NoticeBox } from '../parts/NoticeBox';
import { EnrolledBenefitIcon } from './EnrolledBenefitCard';

const DownloadIcon = lineIcon(Download);

/** The gateway knows this benefit only by its English title. */
const helpDesk = 'Personal Help Desk';

export function BenefitDetail({ benefit, closeAd }: { benefit: EnrolledBenefit; closeAd: () => void }) {
  // Registered before the branch below, both to keep the hook order and to let the back button
  // close either form.
  useHardwareBackPress({ onHardwareBackPress: closeAd });

  // The title is compared untranslated and exactly; a changed title would lead to the ordinary
  // notice.
  if (benefit.title === helpDesk) {
    return <DeviceSupportModal visible onDismiss={closeAd} />;
  }
  const open = () => {
    // Opening isn't awaited, so the notice closes at once. A benefit without a target passes an
    // empty path.
    void openStorePath(benefit.targetUrl ?? '');
    closeAd();
  };
  return (
    <NoticeBox visible accessibilityLabel={benefit.title} onClose={closeAd} closesAt="flex-start">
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
