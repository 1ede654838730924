/*
 * Asks for the number that identifies a device and offers help on where to find it. The owner
 * holds the number and sends it; what is kept here is the input's verdict on whether it is valid,
 * which enables the button. An offer that was already accepted is reported under the field.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { ImeiSerialInput } from '@/ui/inputs/imei/ImeiSerialInput';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import {
  PhoneImeiInstructions,
  TabletImeiSerialInstructions,
  WatchImeiSerialInstructions,
} from '../../parts/identityHelp';
import { StepButton } from '../parts/stepParts';
import { getTitleAndBodyText } from './identificationTexts';

const label = localize('LABEL');
/**
 * Name and value are translated on their own, then put into the pattern.
 */
const imeiHint = label('{{name}}: {{value}}', {
  name: label('IMEI format'),
  value: label('00 000000 000000 0'),
});
const alreadyAccepted = label(
  "You've already accepted an offer for this device, please check your SMS and email for details.",
);

/**
 * Needs an entry for each DeviceType, as the card is rendered without a fallback.
 */
const helpCards = {
  [DeviceType.Phone]: PhoneImeiInstructions,
  [DeviceType.Tablet]: TabletImeiSerialInstructions,
  [DeviceType.Watch]: WatchImeiSerialInstructions,
};

interface ImeiSerialCollectionProps {
  deviceType: DeviceType;
  number: string;
  onChangeNumber: (number: string) => void;
  isAlreadyAccepted: boolean;
  isLoading: boolean;
  submit: () => void;
}

export function ImeiSerialCollection({
  deviceType,
  number,
  onChangeNumber,
  isAlreadyAccepted,
  isLoading,
  submit,
}: ImeiSerialCollectionProps) {
  // False until the input reports otherwise, so 'Continue' starts out disabled.
  const [isValid, setValid] = useState(false);
  const { titleText, bodyText } = getTitleAndBodyText(deviceType);
  // A phone is asked for its IMEI and gets the format hint; a tablet and a watch are asked for a
  // serial number without one.
  const isPhone = deviceType === DeviceType.Phone;
  const Help = helpCards[deviceType];
  return (
    <FlowBody
      heading={titleText}
      buttons={
        <StepButton
          testID="continue-btn"
          title={localize('BUTTON')('Continue')}
          disabled={!isValid}
          isLoading={isLoading}
          onPress={submit}
        />
      }
    >
      <Body>{bodyText}</Body>
      <View>
        <ImeiSerialInput
          contentType={isPhone ? 'imei' : 'serialnumber'}
          value={number}
          onChangeValue={onChangeNumber}
          editable={!isLoading}
          onChangeValidationState={setValid}
          hintMessaage={isPhone ? imeiHint : undefined}
          showError={isAlreadyAccepted}
          errorMessage={alreadyAccepted}
        />
        <Help />
      </View>
    </FlowBody>
  );
}
