/*
 * Asks for the phone's own IMEI. It joins the device search, fixed to phones, to the view that
 * holds the field, and passes the search's busy state down to it. The view's close button leaves
 * at once, while the one in the stack's header asks first.
 */
import { useLayoutEffect } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { HeaderCloseButton } from '../../parts/HeaderCloseButton';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { DeviceImeiView } from './DeviceImeiView';
import { useDeviceSearch } from './useDeviceSearch';

const button = localize('BUTTON');

/**
 * Only Quit runs the callback; Continue is the cancel button and just closes the alert.
 */
const ConfirmationAlert = (quit: () => void) =>
  systemAlert.alert(
    localize('TITLE')('Are you sure you want to quit now?'),
    localize('LABEL')("If you quit registration now, your phone won't be covered."),
    [
      { text: button('Continue'), style: 'cancel' },
      { text: button('Quit'), onPress: quit },
    ],
  );

export function DeviceImeiScreen({ navigation: stack }: ScreenProps<'DeviceImeiScreen'>) {
  const { navigation, close } = useEnrolmentNavigation();
  const [search, isSearching] = useDeviceSearch(navigation, DeviceType.Phone);

  // A layout effect sets the button before the screen is painted. Quitting goes back on the parent
  // navigator, which leaves the whole enrolment and not just this screen.
  useLayoutEffect(() => {
    stack.setOptions({
      headerLeft: () => (
        <HeaderCloseButton onPress={() => ConfirmationAlert(() => stack.getParent()?.goBack())} />
      ),
    });
  }, [stack]);

  return <DeviceImeiView onClose={close} onContinue={search} isBusy={isSearching} />;
}
