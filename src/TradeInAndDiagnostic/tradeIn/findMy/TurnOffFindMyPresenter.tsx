/*
 * Tells the user how to release a device before it is sent back, and shows the outcome of the
 * check. Two text sets of one shape, turningOff and unpairing, are built when the module loads,
 * and isWatch picks between them. The status decides the warning, the button's title and its
 * loading state. The check itself runs in the owner, which is told of a press through onCheck.
 */
import User from 'lucide-react-native/icons/circle-user';
import Info from 'lucide-react-native/icons/info';
import Radar from 'lucide-react-native/icons/radar';
import Settings from 'lucide-react-native/icons/settings';
import Smartphone from 'lucide-react-native/icons/smartphone';
import Toggle from 'lucide-react-native/icons/toggle-left';
import Triangle from 'lucide-react-native/icons/triangle-alert';
import Watch from 'lucide-react-native/icons/watch';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useLiveRegion } from '@/ui/accessibility/useAnnouncement';
import { lineIcon } from '@/ui/icons/icon';
import { Body, Headline } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { FMIPStatus } from '../../FMIPStatus';
import { FlowBody } from '../../parts/FlowBody';
import { onVerdict } from '../../parts/verdictLooks';
import { StepButton, StepsCard } from '../parts/stepParts';

const title = localize('TITLE');
const label = localize('LABEL');
const button = localize('BUTTON');

/**
 * Made once at module level, since a component created during rendering would be a new type each
 * time and be mounted again.
 */
const Warning = lineIcon(Triangle);
const user = lineIcon(User);

const turningOff = {
  heading: title('Turn off "Find My" in your settings'),
  explanation: label("Before you send your device back, you'll need to turn off 'Find My' in the settings."),
  warning: label("Please turn off 'Find My' in your device's settings to continue"),
  howTo: label('How to turn off Find My'),
  steps: [
    { icon: lineIcon(Settings), text: label('Go to Settings') },
    { icon: user, text: label('Tap your Name') },
    { icon: lineIcon(Radar), text: title("Tap 'Find My'") },
    { icon: lineIcon(Toggle), text: label("Tap 'Find My' and turn it off") },
  ],
};

/**
 * Must keep the keys of turningOff: Presenter takes either one apart in the same way, and
 * FindMyInstructions has its types from turningOff.
 */
const unpairing = {
  heading: title('Unpair your smartwatch'),
  explanation: label("Before you send your device back, you'll need to unpair your watch from your phone."),
  warning: label('Your watch is not unpaired'),
  howTo: label('How to unpair your watch'),
  steps: [
    { icon: lineIcon(Smartphone), text: label('Open the Apple Watch App on your iPhone') },
    { icon: lineIcon(Watch), text: label('Go to the My Watch tab and tap All Watches') },
    { icon: lineIcon(Info), text: title('Tap the info button next to the watch that you want to unpair') },
    { icon: user, text: label('Tap Unpair Apple Watch') },
  ],
};

interface PresenterProps {
  status: FMIPStatus;
  isWatch: boolean;
  onCheck: () => void;
}

export function Presenter({ status, isWatch, onCheck }: PresenterProps) {
  // What is left in `instructions` is howTo and steps, which FindMyInstructions takes as its
  // props.
  const { heading, explanation, warning, ...instructions } = isWatch ? unpairing : turningOff;
  // An error counts as blocked, just like `on`, so the warning is shown in both cases. While the
  // status is `checking` the warning is gone and the title reads 'Continue', with the button
  // loading.
  const isBlocked = status === FMIPStatus.on || status === FMIPStatus.error;
  return (
    <FlowBody
      heading={heading}
      buttons={
        <StepButton
          testID="fmip-check-again-button"
          title={isBlocked ? button('Check Again') : button('Continue')}
          isLoading={status === FMIPStatus.checking}
          onPress={onCheck}
        />
      }
    >
      <Body>{explanation}</Body>
      {isBlocked && <FindMyError text={warning} />}
      <FindMyInstructions {...instructions} />
    </FlowBody>
  );
}

const FindMyInstructions = ({ howTo, steps }: Pick<typeof turningOff, 'howTo' | 'steps'>) => (
  <StepsCard title={howTo} instructions={steps} isCompact />
);

function FindMyError({ text }: { text: string }) {
  // Grows with the system's font size to keep pace with the text: at a fontScale of 1.5 the icon
  // is 39 wide.
  const size = 26 * useWindowDimensions().fontScale;
  return (
    <View {...useLiveRegion(text)} role="alert" style={styles.banner}>
      <Warning width={size} height={size} fill={useTheme().colors.warning} />
      <Headline style={onVerdict}>{text}</Headline>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 13,
    backgroundColor: '#fff3e6',
  },
});
