/*
 * Shows why Find My must be off, the state of the last check and the steps for turning it off. It
 * keeps no state: the status comes in from the parent, and the two buttons report back through
 * callbacks. All texts and steps are built once at module load and reused in each render.
 */
import { Text } from 'react-native';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { InstructionsCard } from '@/ui/cards/InstructionsCard';
import { Body1 } from '@/ui/text/typography';
import { FMIPStatus } from '../../FMIPStatus';
import { Bold } from '../../parts/Bold';
import { FlowBody } from '../../parts/FlowBody';
import { FindMyIPhoneStatus } from './FindMyIPhoneStatus';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

const heading = title('Turn off "Find My" in your settings to continue');
const explanation = label(
  "'Find My' needs to be turned off in your iPhone's settings to be eligible for an upgrade. Return to this screen when complete to finish your upgrade.",
);

/**
 * Joins the parts with single spaces and sets the middle one in bold: 'Tap your' and 'Name' become
 * 'Tap your Name'. Without `rest`, nothing follows, not even a space.
 */
const step = (lead: string, place: string, rest?: string) => (
  <Text>
    {`${lead} `}
    <Bold>{place}</Bold>
    {rest && ` ${rest}`}
  </Text>
);

const steps = [
  step(title('Open your device'), label('Settings'), title('in your IPhone')),
  step(label('Tap your'), label('Name')),
  step(label('Tap'), title('"Find My"')),
  step(label('Tap'), title('Find My iPhone'), label('and turn it off')),
];

interface PresenterProps {
  status: FMIPStatus;
  onCheckAgainPressed: () => void;
  onHelpPressed: () => void;
}

/**
 * 'Check Again' can be pressed after `on` and `error`. It is disabled during a check, to prevent a
 * second one, and after `off`, when there is nothing left to check.
 */
export const FindMyIPhonePresenter = ({ status, onCheckAgainPressed, onHelpPressed }: PresenterProps) => (
  <FlowBody
    heading={heading}
    buttons={
      <DarkButton
        testID="fmip-check-again-button"
        title={button('Check Again')}
        disabled={status === FMIPStatus.off || status === FMIPStatus.checking}
        onPress={onCheckAgainPressed}
      />
    }
  >
    <Body1>{explanation}</Body1>
    <FindMyIPhoneStatus status={status} />
    <InstructionsCard
      title={label('How to turn off Find My')}
      instructions={steps}
      actionViewConfig={{ text: button('Still need help?'), onPress: onHelpPressed }}
    />
  </FlowBody>
);
