/*
 * Asks for consent in a modal before the web shield gets accessibility access, and reports the
 * choice through two callbacks. It keeps no state: the parent decides when to remove it, so each
 * callback has to lead to that.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body1, Title3Emphasized } from '@/ui/text/typography';

/**
 * Used both as the visible title and as the dialog's accessibility label, so the two can't differ.
 */
const heading = localize('TITLE')('Prominent Disclosure and Consent');
const button = localize('BUTTON');

interface DisclosureProps {
  onAgreeClick: () => void;
  onDisagreeClick: () => void;
}

/** Only its two buttons close it. */
export const WebShieldUserDisclosure = ({ onAgreeClick, onDisagreeClick }: DisclosureProps) => (
  <ModalOverlay visible shouldUseModal role="dialog" accessibilityLabel={heading} style={styles.box}>
    <ScrollView>
      <Title3Emphasized accessibilityRole="header" style={styles.text}>
        {heading}
      </Title3Emphasized>
      <Body1 style={styles.text}>
        {localize('LABEL')(
          'By granting Accessibility Permissions, you allow Web Shield, a third party service, to scan and access your device id (GUID), browser type, language, Android OS version,  and the URLs you are visiting. Web Shield protects you from threats on the web by alerting you when you visit a malicious website.',
        )}
      </Body1>
    </ScrollView>
    <View style={styles.buttons}>
      <DarkButton secondary title={button('Disagree')} onPress={onDisagreeClick} style={styles.button} />
      <DarkButton title={button('Agree')} onPress={onAgreeClick} style={styles.button} />
    </View>
  </ModalOverlay>
);

/**
 * The text scrolls while the buttons sit outside the scroll view, so both choices stay in place
 * with long translations or large fonts. `flex: 1` gives them equal width.
 */
const styles = StyleSheet.create({
  box: { width: '88%', padding: 20, paddingBottom: 8 },
  text: { textAlign: 'center', marginBottom: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
