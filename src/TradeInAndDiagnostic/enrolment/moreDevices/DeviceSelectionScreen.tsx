import { useState } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { DeviceTypeChoice } from '../../parts/DeviceTypeChoice';
import { analyticValueOfDeviceType, TradeInFlowStepCompletedEvent } from '../../tradeInEvents';
import { ContinueButton, Step } from '../parts/Step';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

export function DeviceSelectionScreen() {
  const { navigation, close } = useEnrolmentNavigation();
  const [deviceType, select] = useState<DeviceType>(DeviceType.Phone);

  function goOn() {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Onboarding',
        'What are you trading',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    navigation.navigate('DeviceDiagnosticsModalScreen', { deviceType });
  }

  return (
    <Step
      bar={{ onClose: close, hideBackButton: true }}
      heading={localize('TITLE')('Which device do you want to add and protect?\u200b')}
      buttons={<ContinueButton onPress={goOn} />}
    >
      <DeviceTypeChoice selected={deviceType} onSelect={select} />
    </Step>
  );
}
