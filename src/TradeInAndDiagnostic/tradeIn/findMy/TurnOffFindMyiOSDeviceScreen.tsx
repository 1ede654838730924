/*
 * Runs the Find My check on demand and moves on to ReturnMethodScreen, with the same route params,
 * once the answer is `off`. The check's status drives the presenter, while hasFailed keeps the
 * server error alert apart, so it can be hidden without touching the status.
 */
import { useState } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FMIPStatus } from '../../FMIPStatus';
import { useFindMyCheck } from '../../findMy/useFindMyCheck';
import { ServerErrorAlert } from '../parts/alerts';
import { Presenter } from './TurnOffFindMyPresenter';

export function TurnOffFindMyiOSDeviceScreen({ route }: ScreenProps<'TurnOffFindMyiOSDeviceScreen'>) {
  const navigation = useAppNavigation();
  const [hasFailed, setFailed] = useState(false);
  // Starting at `off` shows 'Continue' and no warning before the first check.
  const [status, check] = useFindMyCheck({
    initial: FMIPStatus.off,
    onAnswer(answer) {
      if (answer === FMIPStatus.off) navigation.navigate('ReturnMethodScreen', route.params);
      setFailed(answer === FMIPStatus.error);
    },
  });
  return (
    <>
      <Presenter status={status} isWatch={route.params.deviceType === DeviceType.Watch} onCheck={check} />
      <ServerErrorAlert isVisible={hasFailed} onHide={() => setFailed(false)} />
    </>
  );
}
