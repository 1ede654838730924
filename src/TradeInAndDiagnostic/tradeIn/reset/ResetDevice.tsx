/*
 * Tells the user how to prepare a device before it is returned: a phone or a tablet is reset, a
 * watch is unpaired. The device type picks the heading, the text and the button's label from one
 * table, and adds a card of steps for a phone or a tablet. Nothing is stored or checked here; the
 * button only calls onContinue, and the parent decides what follows.
 */
import Scroll from 'lucide-react-native/icons/chevrons-down';
import Eraser from 'lucide-react-native/icons/eraser';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import Settings from 'lucide-react-native/icons/settings';
import { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import { lineIcon } from '@/ui/icons/icon';
import { Body } from '@/ui/text/typography';
import { FlowBody } from '../../parts/FlowBody';
import { StepButton, StepsCard } from '../parts/stepParts';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Both cards share these steps. They are made with the module, so each icon stays the same
 * component from one render to the next.
 */
const steps = [
  { icon: lineIcon(Settings), text: label('Go to Settings') },
  { icon: lineIcon(Scroll), text: label('Scroll to System') },
  { icon: lineIcon(RotateCcw), text: label('Tap Reset Options') },
  { icon: lineIcon(Eraser), text: `${label('Select Erase all data')} (${label('factory reset')})` },
];

const ResetPhoneInstructions = () => (
  <StepsCard title={title('How to reset your phone')} instructions={steps} />
);
const ResetTabletInstructions = () => (
  <StepsCard title={title('How to reset your tablet')} instructions={steps} />
);

/**
 * Spread into the phone's and the tablet's entry, so a change here reaches both of them but not
 * the watch.
 */
const reset = {
  body: label('Failure to reset may result in trade-in value of $0.'),
  action: button('Continue'),
};

/**
 * ResetDevice takes its texts from here without a check, so each device type needs an entry;
 * reading the heading of a missing one would throw.
 */
const texts = {
  [DeviceType.Phone]: { ...reset, heading: title("You'll need to reset your phone to factory settings") },
  [DeviceType.Tablet]: { ...reset, heading: title("You'll need to reset your tablet to factory settings") },
  [DeviceType.Watch]: {
    heading: title('Please unpair your smartwatch'),
    body: [
      label("Before you send your device back, you'll need to unpair your watch from your phone."),
      label('Failure to unpair your watch from your phone may result in trade-in value of $0.'),
    ].join('\n\n'),
    action: button('I understand'),
  },
};

export function ResetDevice({ deviceType, onContinue }: { deviceType?: DeviceType; onContinue: () => void }) {
  // An absent type falls back to the phone's texts. The cards below compare the type itself, so
  // they appear only when it is given.
  const { heading, body, action } = texts[deviceType ?? DeviceType.Phone];
  return (
    <FlowBody
      heading={heading}
      buttons={<StepButton testID="continue-btn" title={action} onPress={onContinue} />}
    >
      <Body>{body}</Body>
      {deviceType === DeviceType.Phone && <ResetPhoneInstructions />}
      {deviceType === DeviceType.Tablet && <ResetTabletInstructions />}
    </FlowBody>
  );
}
