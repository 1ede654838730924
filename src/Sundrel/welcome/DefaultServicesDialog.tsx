/*
 * Shows the default services of a bundle and asks whether to keep or modify them. Keeping them
 * closes the dialog only after a successful save; modifying is left entirely to the parent. While
 * a save runs, the dialog can't be dismissed and its buttons are disabled.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import type { CoverageBundle } from '../data/coverage';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { SaveSelectionsButton } from '../parts/SaveSelectionsButton';
import { useCoverageCart } from '../useCoverageCart';

interface DefaultServicesDialogProps {
  visible: boolean;
  bundle: CoverageBundle;
  onClose: () => void;
  /** Says whether it was saved. */
  onKeep: () => Promise<boolean>;
  /**
   * The dialog doesn't close itself here, so the parent has to hide it.
   */
  onModify: () => void;
}

const title = 'Default services';

export function DefaultServicesDialog({
  visible,
  bundle,
  onClose,
  onKeep,
  onModify,
}: DefaultServicesDialogProps) {
  const { isSaving } = useCoverageCart();
  // The close button and the back gesture both come through here, so neither can hide the dialog
  // in the middle of a save.
  const close = () => isSaving || onClose();
  useDismissByBack(visible, close);
  // When the save reports false, the dialog stays open and the customer can try again.
  const keep = async () => {
    if (await onKeep()) onClose();
  };
  return (
    <ModalOverlay visible={visible} role="dialog" accessibilityLabel={title} style={styles.box}>
      <CloseButton
        width={24}
        height={24}
        fill={colors.onSurfaceBackground}
        style={styles.close}
        onPress={close}
      />
      <Text variant="title1" accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text variant="body1">Here are your current services:</Text>
      <ScrollView style={styles.list} contentContainerStyle={styles.lines}>
        {bundle.coverages
          .filter(({ isDefault, isCore }) => isDefault && !isCore)
          .map(({ productCode, productName }) => (
            <Text key={productCode} variant="body1">
              • {productName}
            </Text>
          ))}
      </ScrollView>
      <SaveSelectionsButton variant="secondary" title="Keep them" disabled={isSaving} onPress={keep} />
      <Button title="Modify" disabled={isSaving} onPress={onModify} />
    </ModalOverlay>
  );
}

/**
 * The negative margin cancels the gap of 16 below the close button. The list takes only the height
 * of its lines, and scrolls once they exceed 220.
 */
const styles = StyleSheet.create({
  box: { width: '90%', padding: 24, gap: 16, backgroundColor: colors.surfaceBackground },
  close: { alignSelf: 'flex-end', marginBottom: -16 },
  title: { textAlign: 'center' },
  list: { flexGrow: 0, maxHeight: 220 },
  lines: { gap: 6, paddingLeft: 8 },
});
