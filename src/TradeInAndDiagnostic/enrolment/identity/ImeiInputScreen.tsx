/*
 * Asks for a tablet's or watch's IMEI or serial number, depending on the answer given on the
 * screen before. The route's decision picks the heading, the input's content type and the help
 * below it. The number and its validity live here, and Continue passes the number to the device
 * search, which saves it and moves on.
 */
import { useState } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { ImeiDecision } from '@/config/routes/enrolment';
import { localize } from '@/localization/localize';
import { ImeiSerialInput } from '@/ui/inputs/imei/ImeiSerialInput';
import { TabletSerialInstructions, WatchSerialInstructions } from '../../parts/identityHelp';
import { ImeiHelp } from '../instructions/ImeiHelp';
import { ContinueButton, Step } from '../parts/Step';
import { testTitle } from '../parts/testTitle';
import { useEnrolmentNavigation } from '../useEnrolmentNavigation';
import { useDeviceSearch } from './useDeviceSearch';

const title = localize('TITLE');

const watch = {
  imei: title('What’s your smartwatch’s IMEI number?\u200b'),
  serial: title('What’s your smartwatch’s serial number?\u200b'),
  SerialHelp: WatchSerialInstructions,
};
const tablet = {
  imei: title('What’s your tablet’s IMEI number?\u200b'),
  serial: title('What’s your tablet’s serial number?\u200b'),
  SerialHelp: TabletSerialInstructions,
};

export function ImeiInputScreen({ route }: ScreenProps<'ImeiInputScreen'>) {
  const { decisionOption, deviceType } = route.params;
  const { navigation, bar } = useEnrolmentNavigation();
  const [number, setNumber] = useState('');
  // Starts as false, so Continue is disabled until the input reports a valid number.
  const [isValid, setValid] = useState(false);
  const [search, isSearching] = useDeviceSearch(navigation, deviceType);
  const isImei = decisionOption === ImeiDecision.yesDecision;
  // Any type other than a watch gets the tablet texts, so a new kind of device needs its own set
  // here.
  const { imei, serial, SerialHelp } = deviceType === DeviceType.Watch ? watch : tablet;
  return (
    <Step
      bar={bar}
      subtitle={testTitle(deviceType)}
      heading={isImei ? imei : serial}
      buttons={<ContinueButton disabled={!isValid} isLoading={isSearching} onPress={() => search(number)} />}
    >
      <ImeiSerialInput
        contentType={isImei ? 'imei' : 'no imei'}
        value={number}
        onChangeValue={setNumber}
        editable={!isSearching}
        onChangeValidationState={setValid}
      />
      {isImei ? <ImeiHelp /> : <SerialHelp />}
    </Step>
  );
}
