/*
 * Shows a modal warning that changes to the selection will be lost, with one button to go back and
 * one to stay. It holds no state: the caller decides when it is visible and must hide it again in
 * answer to either button.
 */
import { StyleSheet, View } from 'react-native';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';

interface LeaveDialogProps {
  visible: boolean;
  onGoBack: () => void;
  onStay: () => void;
}

/**
 * Used both as the heading and as the name of the dialog for screen readers, so the two can't
 * drift apart.
 */
const title = 'Progress unsaved';

export const LeaveDialog = ({ visible, onGoBack, onStay }: LeaveDialogProps) => (
  <ModalOverlay visible={visible} role="alertdialog" accessibilityLabel={title} style={styles.box}>
    <Text variant="title2" accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text variant="body">
      We noticed that you've made some changes to your selection. If you go back, your progress won't be
      saved.
    </Text>
    <View style={styles.buttons}>
      <Button variant="secondary" title="Go back" onPress={onGoBack} style={styles.button} />
      <Button title="Stay" onPress={onStay} style={styles.button} />
    </View>
  </ModalOverlay>
);

const styles = StyleSheet.create({
  box: { width: '90%', padding: 24, gap: 16, backgroundColor: colors.background },
  title: { textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 16, marginTop: 8 },
  button: { flex: 1 },
});
