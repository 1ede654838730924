/*
 * Shows the estimated value carried in the route params and decides what its button leads to. A
 * watch begins the assessment straight away through `start` from useAssessment; other devices are
 * sent to DeviceAssessmentScreen first. One `device` object feeds both paths.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { analyticValueOfDeviceType, TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { useAssessment } from '../assessment/useAssessment';
import { Presenter } from './EstimatedValuePresenter';

export function EstimatedValueScreen({ route }: ScreenProps<'EstimatedValueScreen'>) {
  const { deviceType, deviceIdentityNumber, deviceInformation } = route.params;
  // modelIdentifier is lifted to the top level and stays inside deviceInformation too.
  const device = {
    deviceType,
    deviceIdentityNumber,
    modelIdentifier: deviceInformation.modelIdentifier,
    deviceInformation,
  };
  const navigation = useAppNavigation();
  const { start, isRunning, alert } = useAssessment(device);

  // The step is tracked on this path alone; with a watch, no event is sent from here.
  const explainAssessment = () => {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Device identification',
        'Estimated value',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    navigation.navigate('DeviceAssessmentScreen', device);
  };

  // A watch has no tests to explain, only questions.
  const onSubmit = deviceType === DeviceType.Watch ? start : explainAssessment;
  return (
    <>
      <Presenter {...route.params} isLoading={isRunning} onSubmit={onSubmit} />
      {alert}
    </>
  );
}
