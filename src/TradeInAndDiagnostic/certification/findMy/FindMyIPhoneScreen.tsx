import { TURN_OFF_FIND_MY_URL } from '@/config/environment';
import type { ScreenProps } from '@/config/routes';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { openWebUrl } from '@/ui/web/openWebUrl';
import { FMIPStatus } from '../../FMIPStatus';
import { useFindMyCheck } from '../../findMy/useFindMyCheck';
import { openOutcome } from '../thisDevice';
import { FindMyIPhonePresenter } from './FindMyIPhonePresenter';
import { tellNotChecked, tellStillOn } from './findMyAlerts';

export function FindMyIPhoneScreen({ route }: ScreenProps<'FindMyIPhoneScreen'>) {
  const navigation = useAppNavigation();
  const [status, check] = useFindMyCheck({
    initial: FMIPStatus.on,
    override: route.params?.fmipStatusCheckOverride,
    onAnswer(answer) {
      if (answer === FMIPStatus.off) return openOutcome(navigation);
      if (answer === FMIPStatus.on) tellStillOn();
      else tellNotChecked();
    },
  });
  return (
    <FindMyIPhonePresenter
      status={status}
      onCheckAgainPressed={check}
      onHelpPressed={() => void openWebUrl(TURN_OFF_FIND_MY_URL).catch(ignore)}
    />
  );
}
