/*
 * Takes a typed or stored number, has it identified and routes by the outcome. An estimate leads
 * to EstimatedValueScreen, a device found without one to MakeAndModelSelectionScreen, and anything
 * else stays here as a single `problem`. Each message waits for its own value of `problem`, so no
 * two of them show at once. `attempt` wraps submit and supplies the loading state and an alert for
 * what it throws.
 */
import { useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { saveImei } from '@/services/imeiStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { analyticValueOfDeviceType, TradeInFlowStartedEvent } from '../../tradeInEvents';
import { NotEligibleAlert, Notice, noConnection, UnavailableAlert } from '../parts/alerts';
import { useAttempt } from '../parts/useAttempt';
import { ImeiSerialCollection } from './ImeiSerialCollection';
import { getInvalidImeiAlertHeaderAndBodyText } from './identificationTexts';
import { identify, type Problem } from './identify';
import { getImeiSerial } from './imeiSerial';

export function ImeiSerialCollectionScreen({ route }: ScreenProps<'ImeiSerialCollectionScreen'>) {
  const { deviceType } = route.params;
  const navigation = useAppNavigation();
  const [number, setNumber] = useState('');
  const [problem, setProblem] = useState<Problem>();
  const { attempt, running, alert } = useAttempt();
  const clearProblem = () => setProblem(undefined);
  const { invalidImeiHeaderText, invalidImeiBodyText } = getInvalidImeiAlertHeaderAndBodyText(deviceType);

  // With nothing stored, the field is left as it is.
  useEffect(() => {
    void getImeiSerial().then((stored) => stored && setNumber(stored));
  }, []);

  // The old problem goes first, so its message isn't shown while the new check runs.
  async function submit() {
    clearProblem();
    const { found, estimate, problem: met } = await identify(number, deviceType);
    analytics.trackEvent(
      TradeInFlowStartedEvent('Device identification', analyticValueOfDeviceType(deviceType)),
    );
    // The user may have left during the request; then nothing is stored and no screen is opened.
    if (!navigation.isFocused()) return;
    // Find My is checked by the stored number, so nothing goes on without it.
    await saveImei(number).catch((error) => {
      // Rethrown for a found device, which ends submit before any navigation. Without one, the
      // failed save is dropped so the problem can still be told.
      if (found) throw error;
    });
    if (!found) setProblem(met);
    else if (estimate) navigation.navigate('EstimatedValueScreen', { deviceType, ...estimate });
    else {
      // A problem met with a found device isn't shown here: 'unavailable' travels on as a flag for
      // the next screen.
      navigation.navigate('MakeAndModelSelectionScreen', {
        deviceType,
        deviceIdentityNumber: number,
        logisticsDevices: found,
        isUnavailable: met === 'unavailable',
      });
    }
  }

  return (
    <>
      <ImeiSerialCollection
        deviceType={deviceType}
        number={number}
        onChangeNumber={(typed) => {
          // An edit withdraws the message, as it spoke of the former number.
          setNumber(typed);
          clearProblem();
        }}
        isAlreadyAccepted={problem === 'alreadyAccepted'}
        isLoading={running !== undefined}
        submit={() => attempt('identify', submit)}
      />
      <UnavailableAlert isVisible={problem === 'unavailable'} onHide={clearProblem} deviceType={deviceType} />
      <Notice {...noConnection} isVisible={problem === 'noConnection'} onHide={clearProblem} />
      <Notice
        title={invalidImeiHeaderText}
        body={invalidImeiBodyText}
        isVisible={problem === 'notRecognised'}
        onHide={clearProblem}
      />
      <NotEligibleAlert
        isVisible={problem === 'notEligible'}
        onHide={clearProblem}
        reason="IMEI or SN not eligible"
        deviceType={deviceType}
      />
      {alert}
    </>
  );
}
