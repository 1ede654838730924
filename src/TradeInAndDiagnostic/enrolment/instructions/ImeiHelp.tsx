/*
 * Shows a link that opens the IMEI instructions in a modal. The open state lives here, so screens
 * can drop the component in without any props.
 */
import Info from 'lucide-react-native/icons/info';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { LinkText } from '../parts/Step';
import { ImeiInstructionsViewModalStack } from './ImeiInstructionsViewModalStack';

const Icon = lineIcon(Info);

export function ImeiHelp() {
  // Passed down as a prop instead of mounting the modal on demand, so the modal is still there to
  // animate when this turns false.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Touchable style={styles.row} onPress={() => setOpen(true)}>
        <Icon width={20} height={20} fill={useTheme().colors.linkTextColor} />
        <LinkText style={styles.text}>{localize('LABEL')('How to find the IMEI number.\u200b')}</LinkText>
      </Touchable>
      <ImeiInstructionsViewModalStack showInstructions={isOpen} onClose={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flexShrink: 1 },
});
