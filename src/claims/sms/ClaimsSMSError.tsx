/*
 * Explains why a verification step failed and leads back to the step it came from. The request and
 * verify screens navigate here with a `type`, which picks the text. The retry goes back and sends
 * nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import { Circle, Path } from 'react-native-svg';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Phone } from '@/ui/illustrations/pieces/devices';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { Backdrop, Scene } from '@/ui/illustrations/pieces/Scene';
import { Body1, Title2 } from '@/ui/text/typography';
import { ClaimStep } from '../pages/ClaimStep';
import { StepButton } from './pieces';

const label = localize('LABEL');

/**
 * The keys are the values of the route's `type`, so a new kind of failure needs a text here. "sms"
 * means that the code was refused, while "network" also stands for a code that couldn't be sent.
 */
const messages = {
  auth: label(
    'There was an issue authenticating your account. If you continue to have issues, please contact Customer Service.',
  ),
  network: label('An issue with your connection occurred. Check your network settings and try again.'),
  sms: label("This code doesn't match our records"),
};

/**
 * Going back lands on the screen that failed: after a refused code the user can enter another one
 * without asking for a new message.
 */
export const ClaimsSMSError = ({ navigation, route }: ScreenProps<'ClaimsSMSErrorScreen'>) => (
  <ClaimStep>
    <View style={styles.middle}>
      <UndeliveredPicture />
      <Title2 accessibilityRole="header">{label('Oops!')}</Title2>
      <Body1 style={styles.message}>{messages[route.params?.type]}</Body1>
      <StepButton title={localize('BUTTON')('Retry Verification')} onPress={() => navigation.goBack()} />
    </View>
  </ClaimStep>
);

/**
 * Hidden from screen readers, since the title and the message already say what it shows.
 */
function UndeliveredPicture() {
  // The speech bubble runs from x 144 to 230, so its middle is 187, where the line and the dot of
  // the exclamation mark sit. Moving the bubble means moving both of them.
  const colors = usePictureColors();
  return (
    <View aria-hidden>
      <Scene width={224} height={176}>
        <Backdrop />
        <Phone x={84} y={32} width={76} tilt={-6} />
        <Path
          d="M158 62h58a14 14 0 0 1 14 14v42a14 14 0 0 1-14 14h-38l-20 18v-18a14 14 0 0 1-14-14V76a14 14 0 0 1 14-14Z"
          fill={colors.main}
          stroke={colors.pale}
          strokeWidth={5}
        />
        <Path d="M187 79v22" stroke={colors.white} strokeWidth={8} strokeLinecap="round" />
        <Circle cx={187} cy={116} r={5} fill={colors.white} />
      </Scene>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  message: { textAlign: 'center' },
});
