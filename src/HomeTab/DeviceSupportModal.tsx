/*
 * Shows a placeholder in an overlay whose visibility belongs to the parent. No state is kept here:
 * the overlay and the Close button both report through onDismiss, and the parent has to answer by
 * passing visible as false.
 */
import { StyleSheet } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { ModalOverlay } from '@/ui/modal/ModalOverlay';
import { NotYetBuilt } from '@/ui/navigation/NotYetBuiltScreen';

interface DeviceSupportModalProps {
  visible: boolean;
  onDismiss: () => void;
}

/** Calls and chats with live support will start here; until then this says so. */
export const DeviceSupportModal = ({ visible, onDismiss }: DeviceSupportModalProps) => (
  <ModalOverlay visible={visible} onDismiss={onDismiss} animation="slideUp" style={styles.box}>
    <NotYetBuilt name="DeviceSupportModal" />
    <DarkButton title={localize('BUTTON')('Close')} onPress={onDismiss} />
  </ModalOverlay>
);

const styles = StyleSheet.create({ box: { width: '85%', height: 280, padding: 16 } });
