/*
 * Asks whether a tablet or watch has an IMEI number, with help on finding one. The answer is kept
 * in local state and goes with the device type to ImeiInputScreen, which then asks for an IMEI or
 * a serial number.
 */
import { useState } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { ImeiDecision } from '@/config/routes/enrolment';
import { localize } from '@/localization/localize';
import { Choice } from '../../tradeIn/parts/stepParts';
import { ImeiHelp } from '../instructions/ImeiHelp';
import { ContinueButton, Step } from '../parts/Step';
import { testTitle } from '../parts/testTitle';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';

const title = localize('TITLE');
const button = localize('BUTTON');

/**
 * The values are what ImeiInputScreen compares with; the texts are for display only.
 */
const decisionList = [
  { value: ImeiDecision.yesDecision, text: button('Yes') },
  { value: ImeiDecision.noDecision, text: button('No\u200b') },
];

export function ImeiSelectionScreen({ route }: ScreenProps<'ImeiSelectionScreen'>) {
  const { deviceType } = route.params;
  const { navigation, bar } = useEnrolmentNavigation();
  // Yes is chosen from the start, so Continue needs no disabled state and always has an answer to
  // pass on.
  const [decisionOption, decide] = useState<ImeiDecision>(ImeiDecision.yesDecision);
  return (
    <Step
      bar={bar}
      subtitle={testTitle(deviceType)}
      heading={
        deviceType === DeviceType.Watch
          ? title('Does your smartwatch have an IMEI number?\u200b')
          : title('Does your tablet have an IMEI number?\u200b')
      }
      buttons={
        <ContinueButton
          onPress={() => navigation.navigate('ImeiInputScreen', { decisionOption, deviceType })}
        />
      }
    >
      <ImeiHelp />
      <Choice
        label={localize('LABEL')('Device selection')}
        options={decisionList}
        selected={decisionOption}
        onSelect={decide}
      />
    </Step>
  );
}
