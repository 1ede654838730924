/*
 * Explains in a dialog what Safe Browsing does and doesn't do, before its first use. Whether it is
 * shown is up to the parent: it has no state, is visible while mounted, and reports its two ways
 * out through separate callbacks. The explanation scrolls between the close button and the main
 * button, which both stay in view on a small screen or with large text.
 */
import CircleCheck from 'lucide-react-native/icons/circle-check';
import CircleX from 'lucide-react-native/icons/circle-x';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { type IconComponent, lineIcon } from '@/ui/icons/icon';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body, Headline, Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const label = localize('LABEL');
/**
 * Both the visible title and the name of the dialog for screen readers, kept in one place so that
 * they agree.
 */
const heading = label('Keep your browsing safe with Safe Browsing.');
/**
 * Made once, outside the component: a component type created at each render would make React mount
 * the icon anew.
 */
const Positive = lineIcon(CircleCheck);
const Negative = lineIcon(CircleX);

/**
 * A plain function that is called, not a component, so it must not use hooks. The colour is handed
 * in because the theme is read by the caller.
 */
const row = (Marker: IconComponent, color: string, text: string) => (
  <View style={styles.row}>
    <Marker fill={color} />
    <Body style={styles.rowText}>{text}</Body>
  </View>
);

interface AlertProps {
  /**
   * Neither callback is followed by any closing here, so both have to make the parent take the
   * alert away.
   */
  onLetsGoClick: () => void;
  onDismiss: () => void;
}

export function WebShieldGetStartedAlert({ onLetsGoClick, onDismiss }: AlertProps) {
  const { chevronColor, networkSecureColor, redErrorColor } = useTheme().colors;
  // No onDismiss is given to the overlay, unlike in ContextMenu; the two buttons are the exits
  // wired up here.
  return (
    <ModalOverlay visible role="dialog" accessibilityLabel={heading} style={styles.card}>
      <CloseButton fill={chevronColor} onPress={onDismiss} style={styles.close} />
      <ScrollView tabIndex={0} contentContainerStyle={styles.list}>
        <Title2 accessibilityRole="header" style={styles.heading}>
          {heading}
        </Title2>
        <Headline>{label('Safe Browsing will:')}</Headline>
        {row(Positive, networkSecureColor, label("utilize your device's VPN to protect you"))}
        {row(Positive, networkSecureColor, label('block access to harmful sites'))}
        <Headline>{label('Safe Browsing will NOT:')}</Headline>
        {row(Negative, redErrorColor, label('secure and encrypt your connection'))}
        {row(Negative, redErrorColor, label('provide anonymous browsing'))}
      </ScrollView>
      <View style={styles.foot}>
        <DarkButton title={localize('BUTTON')("Let's Go")} onPress={onLetsGoClick} />
      </View>
    </ModalOverlay>
  );
}

/**
 * The text of a row takes the width left by its marker, so long translations wrap beside it
 * instead of running out of the card.
 */
const styles = StyleSheet.create({
  card: { flex: 1, marginHorizontal: 16 },
  close: { alignSelf: 'flex-start', margin: 12 },
  list: { marginHorizontal: 32, gap: 16 },
  heading: { textAlign: 'center', marginBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  rowText: { flex: 1 },
  foot: { marginHorizontal: 32, marginVertical: 16 },
});
