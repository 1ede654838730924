/*
 * Tells in an alert dialog that the speed check can't be reached, with going back as the way out.
 * The button and the overlay's dismissal both call `onBack`. As `visible` is fixed here, the
 * dialog goes away only when its owner stops rendering it.
 */
import WifiOff from 'lucide-react-native/icons/wifi-off';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body1, Title3Emphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Serves as both the heading and the dialog's accessibility label, so the two can't drift apart.
 */
const title = localize('TITLE')('Unable to Connect');

export const UnableToConnect = ({ onBack }: { onBack: () => void }) => (
  <ModalOverlay
    visible
    shouldUseModal
    role="alertdialog"
    accessibilityLabel={title}
    onDismiss={onBack}
    style={styles.box}
  >
    <WifiOff size={72} strokeWidth={1.25} color={useTheme().colors.chevronColor} aria-hidden />
    <Title3Emphasized accessibilityRole="header">{title}</Title3Emphasized>
    <Body1 style={styles.text}>
      {localize('LABEL')(
        'An error occurred while connecting to Speed Check. Please check your Wi-Fi or mobile connection and try again.',
      )}
    </Body1>
    <DarkButton title={localize('BUTTON')('Back')} onPress={onBack} />
  </ModalOverlay>
);

const styles = StyleSheet.create({
  box: { width: '85%', alignItems: 'center', gap: 12, padding: 24, paddingBottom: 12 },
  text: { textAlign: 'center' },
});
