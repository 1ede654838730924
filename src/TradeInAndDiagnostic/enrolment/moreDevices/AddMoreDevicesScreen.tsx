/*
 * Offers to add the further devices a plan covers: accepting leads to the choice of a device type,
 * skipping closes the flow.
 */
import { localize } from '@/localization/localize';
import { Offer } from '../parts/Offer';
import { UserWithPhonePicture } from '../parts/pictures';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');

export function AddMoreDevicesScreen() {
  const { navigation, close } = useEnrolmentNavigation();
  return <AddMoreDevices onAdd={() => navigation.navigate('DeviceSelectionScreen')} onSkip={close} />;
}

/**
 * Knows nothing of navigation and gets its two ways on as callbacks, so it can be rendered without
 * a navigator.
 */
function AddMoreDevices({ onAdd, onSkip }: { onAdd: () => void; onSkip: () => void }) {
  return (
    <Offer
      picture={<UserWithPhonePicture hasMoreDevices />}
      title={title('Your plan covers \nadditional smartphones, tablets and smartwatches!')}
      text={title('Would you like to add them now?')}
      accept={{ title: title('Add More Devices'), onPress: onAdd }}
      decline={{ title: title('Skip for Now'), onPress: onSkip }}
    />
  );
}
