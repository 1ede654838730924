import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { useAppSelector } from '@/services/appStore';
import { FloatingActionButtonContainer } from '@/ui/buttons/FloatingActionButtonContainer';
import { FloatingGround, fadeHeight } from '@/ui/buttons/FloatingGround';
import { selectDeviceDetails, selectLoadingState } from '../selectors';
import { lightShadow } from '../ui/page';
import { StyledButton } from '../ui/StyledButton';
import { themedIcon } from '../ui/themedIcon';

const PlusIcon = themedIcon(Plus, 'buttonTextColor');

interface AddDeviceButtonProps {
  /** Of the page that the button floats over. */
  pageColor: string;
  onPress: () => void;
  onBack?: () => void;
}

/** Floats over a device that isn't in the inventory yet, unless the form is up. */
export function AddDeviceButton({ pageColor, onPress, onBack }: AddDeviceButtonProps) {
  const { showAddDeviceButton, showDeviceDetailsForm } = useAppSelector(selectDeviceDetails);
  const { loading } = useAppSelector(selectLoadingState);
  if (showDeviceDetailsForm) return null;
  return (
    <FloatingActionButtonContainer isVisible={showAddDeviceButton} onDismiss={onBack}>
      <FloatingGround color={pageColor} style={styles.ground} />
      <StyledButton
        title="Add Device"
        variant="primaryMain"
        Icon={PlusIcon}
        disabled={loading}
        onPress={onPress}
        style={[lightShadow, styles.button]}
      />
    </FloatingActionButtonContainer>
  );
}

const styles = StyleSheet.create({
  // Down to the screen's edge, above which the button floats.
  ground: { top: -fadeHeight, bottom: -30 },
  button: { width: 310, maxWidth: '90%', alignSelf: 'center', marginVertical: 0, marginHorizontal: 0 },
});
