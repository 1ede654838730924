/*
 * Shows the reset step for the device type in the route, and on continuing records the step and
 * opens the choice of the return method.
 */
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { analyticValueOfDeviceType, TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { ResetDevice } from './ResetDevice';

export function ResetDeviceScreen({ route }: ScreenProps<'ResetDeviceScreen'>) {
  const { deviceType } = route.params;
  const navigation = useAppNavigation();

  const goOn = () => {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Offer and completion',
        'Find my or reset',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    // The parameters go on whole: the next screen needs the offer number and the days to return,
    // which this one doesn't use.
    navigation.navigate('ReturnMethodScreen', route.params);
  };

  return <ResetDevice deviceType={deviceType} onContinue={goOn} />;
}
