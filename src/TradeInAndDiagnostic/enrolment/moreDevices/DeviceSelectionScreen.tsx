/*
 * Lets the user pick the kind of device to add, then reports the choice to analytics and opens the
 * diagnostics introduction for it. The outer component deals with navigation and tracking, the
 * inner one with the selection, which it hands over only when Continue is pressed.
 */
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

  // Tracked on Continue and not on each tap, so trying out several types before going on yields a
  // single event.
  function goOn(deviceType: DeviceType) {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Onboarding',
        'What are you trading',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    // The type travels as a route parameter; without it the next screen would fall back to the
    // phone.
    navigation.navigate('DeviceDiagnosticsModalScreen', { deviceType });
  }

  return <DeviceSelection onContinue={goOn} onClose={close} />;
}

interface DeviceSelectionProps {
  onContinue: (deviceType: DeviceType) => void;
  onClose: () => void;
}

function DeviceSelection({ onContinue, onClose }: DeviceSelectionProps) {
  // Starts with the phone, so there is a valid choice from the first render and Continue needs no
  // disabled state.
  const [deviceType, select] = useState<DeviceType>(DeviceType.Phone);
  return (
    <Step
      bar={{ onClose, hideBackButton: true }}
      heading={localize('TITLE')('Which device do you want to add and protect?\u200b')}
      buttons={<ContinueButton onPress={() => onContinue(deviceType)} />}
    >
      <DeviceTypeChoice selected={deviceType} onSelect={select} />
    </Step>
  );
}
