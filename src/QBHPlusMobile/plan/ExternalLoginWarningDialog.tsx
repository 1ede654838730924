import { StyleSheet, View } from 'react-native';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { TextButton } from '@/ui/buttons/TextButton';
import { useModalFlag } from '@/ui/modal/ModalContext';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Body, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

const { accountName } = whiteLabelConfiguration;
const title = localize('TITLE')('Just a heads up…');
const body = localize('LABEL')(
  'You will be asked to enter your policyholder login. This is different than your {{accountName}} login.',
  { accountName },
);
const cancel = localize('BUTTON')('Cancel');
const ok = localize('BUTTON')('Ok');

interface ExternalLoginWarningDialogProps {
  visible: boolean;
  onConfirm: () => void;
  /** Also called by a tap outside and by the back button. */
  onCancel: () => void;
}

export function ExternalLoginWarningDialog({
  visible,
  onConfirm,
  onCancel,
}: ExternalLoginWarningDialogProps) {
  const { darkGray } = useTheme().colors;
  useModalFlag(visible);
  return (
    <ModalOverlay
      visible={visible}
      onDismiss={onCancel}
      role="alertdialog"
      accessibilityLabel={title}
      style={styles.box}
    >
      <Title3 accessibilityRole="header">{title}</Title3>
      <Body style={[styles.body, { color: darkGray }]}>{body}</Body>
      <View style={styles.buttons}>
        <TextButton text={cancel} onPress={onCancel} />
        <TextButton text={ok} onPress={onConfirm} />
      </View>
    </ModalOverlay>
  );
}

const styles = StyleSheet.create({
  box: { width: '85%', padding: 24, paddingBottom: 12 },
  body: { marginTop: 12, marginBottom: 16 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
