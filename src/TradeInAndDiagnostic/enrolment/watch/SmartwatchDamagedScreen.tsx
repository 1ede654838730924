/*
 * Tells the user that a damaged watch can't be protected, and offers the choice of another device
 * or the end of the enrolment. Close does the same as the bar's close button, while the bar's back
 * button returns to the step before.
 */
import { localize } from '@/localization/localize';
import { Offer } from '../parts/Offer';
import { DamagedWatchPicture } from '../parts/pictures';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const button = localize('BUTTON');
const text = localize('LABEL')(
  'Your smartwatch is not eligible for protection. You will need to get it fixed and try again.\u200b',
);

export function SmartwatchDamagedScreen() {
  const { navigation, bar, close } = useEnrolmentNavigation();
  return (
    <Offer
      bar={bar}
      picture={<DamagedWatchPicture />}
      title={localize('TITLE')('We’re sorry!')}
      text={text}
      accept={{
        title: button('Test Another Device'),
        onPress: () => navigation.navigate('DeviceSelectionScreen'),
      }}
      decline={{ title: button('Close'), onPress: close }}
    />
  );
}
