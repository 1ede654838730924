/*
 * First question of the trade-in: which kind of device is handed in. The choice lives in local
 * state until Continue tracks it and passes it to the next screen as a route parameter. Where
 * hardware tests aren't available, a message takes the place of the question.
 */
import { useState } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceTypeChoice } from '../../parts/DeviceTypeChoice';
import { FlowBody } from '../../parts/FlowBody';
import { NoTests } from '../../parts/NoTests';
import { analyticValueOfDeviceType, TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { unavailable } from '../parts/alerts';
import { StepButton } from '../parts/stepParts';

export function GettingStartedScreen() {
  const navigation = useAppNavigation();
  // Phone is preselected, so Continue works without a choice having been made.
  const [deviceType, setDeviceType] = useState<DeviceType>(DeviceType.Phone);

  // The event carries the analytics value of the device type, while the route gets the type
  // itself.
  const goOn = () => {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Onboarding',
        'What are you trading',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    navigation.navigate('ImeiSerialCollectionScreen', { deviceType });
  };

  // Stands after the hooks, because React needs them to run in the same order on each render.
  if (!isHardwareTestsAvailable()) return <NoTests text={unavailable.body} />;
  return (
    <FlowBody
      heading={localize('TITLE')('What are you trading in today?\u200b')}
      buttons={<StepButton title={localize('BUTTON')('Continue')} onPress={goOn} />}
    >
      <DeviceTypeChoice selected={deviceType} onSelect={setDeviceType} />
    </FlowBody>
  );
}
