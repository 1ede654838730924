/*
 * Lets the user repeat the Find My check and acts on its answer. A press runs `check` from the
 * hook, whose status feeds the presenter and whose answer arrives in `onAnswer`. That either opens
 * the outcome or shows an alert, after which the user can try again.
 */
import { TURN_OFF_FIND_MY_URL } from '@/config/environment';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { systemAlert } from '@/platform/systemAlert';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { FMIPStatus } from '../../FMIPStatus';
import { useFindMyCheck } from '../../findMy/useFindMyCheck';
import { openOutcome } from '../thisDevice';
import { FindMyIPhonePresenter } from './FindMyIPhonePresenter';

const title = localize('TITLE');
const label = localize('LABEL');

const stillOn = {
  title: title("'Find My' Is Still On"),
  message: label('This setting is required to be turned off for your iPhone to be eligible.'),
};
/**
 * Shown for any answer that is neither `off` nor `on`.
 */
const notChecked = {
  title: title('An Error Occurred When Checking Your Settings'),
  message: label('Please check your network connection and try again.'),
};
const ok = [{ text: localize('BUTTON')('OK') }];

export function FindMyIPhoneScreen({ route }: ScreenProps<'FindMyIPhoneScreen'>) {
  const navigation = useAppNavigation();
  // Starts as `on`, so the button is enabled from the beginning. A route parameter can hand the
  // hook an override.
  const [status, check] = useFindMyCheck({
    initial: FMIPStatus.on,
    override: route.params?.fmipStatusCheckOverride,
    onAnswer(answer) {
      if (answer === FMIPStatus.off) return openOutcome(navigation);
      const alert = answer === FMIPStatus.on ? stillOn : notChecked;
      systemAlert.alert(alert.title, alert.message, ok);
    },
  });
  // If the help page fails to open, the error is dropped and the user stays here.
  return (
    <FindMyIPhonePresenter
      status={status}
      onCheckAgainPressed={check}
      onHelpPressed={() => void openWebUrl(TURN_OFF_FIND_MY_URL).catch(ignore)}
    />
  );
}
