import Plus from 'lucide-react-native/icons/plus';
import { useAppSelector } from '@/services/appStore';
import { FloatingActionButtonContainer } from '@/ui/buttons/FloatingActionButtonContainer';
import { selectDeviceDetails, selectLoadingState } from '../selectors';
import { lightShadow } from '../ui/page';
import { StyledButton } from '../ui/StyledButton';
import { themedIcon } from '../ui/themedIcon';

const PlusIcon = themedIcon(Plus, 'buttonTextColor');

/** Floats over a device that isn't in the inventory yet, unless the form is up. */
export function AddDeviceButton({ onPress, onBack }: { onPress: () => void; onBack?: () => void }) {
  const { showAddDeviceButton, showDeviceDetailsForm } = useAppSelector(selectDeviceDetails);
  const { loading } = useAppSelector(selectLoadingState);
  if (showDeviceDetailsForm) return null;
  return (
    <FloatingActionButtonContainer isVisible={showAddDeviceButton} onDismiss={onBack}>
      <StyledButton
        title="Add Device"
        variant="primaryMain"
        Icon={PlusIcon}
        disabled={loading}
        onPress={onPress}
        style={[
          lightShadow,
          { width: 310, maxWidth: '90%', alignSelf: 'center', marginVertical: 0, marginHorizontal: 0 },
        ]}
      />
    </FloatingActionButtonContainer>
  );
}
