/*
 * The step in which a device gets its nickname and is added. The field starts with a description
 * made from the device's brand and model, and useEnrolDevice does the adding and reports whether
 * it is running, done or refused for a nickname in use. Once the device is added, the field is
 * locked and the ways back to earlier steps are closed.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { ignore } from '@/services/helpers/ignore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { clearImei } from '@/services/imeiStore';
import { GenericInput } from '@/ui/inputs/plainInputs';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { useBackListener } from '@/ui/navigation/useBackListener';
import { ContinueButton, Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { descriptionOf } from './newDevice';
import { useEnrolDevice } from './useEnrolDevice';

const title = localize('TITLE');

export function NameYourDeviceScreen({ route }: ScreenProps<'NameYourDeviceScreen'>) {
  const device = route.params ?? {};
  const { navigation, bar, close } = useEnrolmentNavigation();
  // Only the first render's description counts; what the user types afterwards is not overwritten.
  const [nickname, setNickname] = useState(descriptionOf(device));
  const { enrol, isBusy, isAdded, isNicknameTaken } = useEnrolDevice(navigation, device);
  // Closes whether or not clearing succeeds, since finally runs in both cases; a rejection then
  // ends in ignore.
  const [leave] = useBusyAction(() => clearImei().finally(close), ignore);

  // From the earlier steps the device would be added once more.
  const isFocused = useIsFocused();
  // Takes over the back action only after adding has finished. The focus condition matters because
  // a screen in a stack stays mounted beneath the one on top of it.
  useBackListener(
    () => {
      close();
      return true;
    },
    isAdded && !isBusy && isFocused,
  );

  return (
    <Step
      bar={{ ...bar, onClose: leave, hideBackButton: isAdded }}
      heading={title('Give your device a nickname.')}
      buttons={
        <ContinueButton disabled={!nickname.trim()} isLoading={isBusy} onPress={() => enrol(nickname)} />
      }
    >
      <GenericInput
        label={title('Device Nickname')}
        value={nickname}
        onChangeValue={setNickname}
        editable={!isAdded}
        showError={isNicknameTaken}
        errorMessage={localize('LABEL')('Nickname already in use. Please try a different one.')}
      />
      <LoadingOverlay visible={isBusy} />
    </Step>
  );
}
