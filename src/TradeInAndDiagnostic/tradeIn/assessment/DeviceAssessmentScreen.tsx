/*
 * Introduces the device assessment: it lists the steps to expect, shows a note and offers a button
 * that starts the tests. The work lies in useAssessment, which gets the device from the route's
 * parameters and hands back the start function, the running flag and an alert. The flag puts the
 * button into its loading state, and the alert is rendered at the end of the body.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Body, Headline } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { FlowBody } from '../../parts/FlowBody';
import { ordinal } from '../../parts/InstructionList';
import { StepButton } from '../parts/stepParts';
import { useAssessment } from './useAssessment';

const title = localize('TITLE');

/**
 * Translated once, when the module loads. Each text also serves as the React key of its row, so no
 * two steps may read the same.
 */
const steps = [
  title('Touch screen test'),
  title('Front and back camera test\u200bs'),
  title('Answer a few questions on the condition of your device'),
];

/**
 * The list is one accessible element, so a screen reader takes the numbers and texts together
 * instead of stopping at each.
 */
export function DeviceAssessmentScreen({ route }: ScreenProps<'DeviceAssessmentScreen'>) {
  const { start, isRunning, alert } = useAssessment(route.params);
  return (
    <FlowBody
      heading={title('We need to assess the condition of your device\u200b')}
      buttons={
        <StepButton title={localize('BUTTON')('Start My Trade-In')} isLoading={isRunning} onPress={start} />
      }
    >
      <Body>
        {title(
          "We'll need to run a few diagnostic tests and ask you a couple of questions for us to provide your final trade-in valuation. This should take approximately 2-3 minutes.",
        )}
      </Body>
      <Headline>{title('What to expect:')}</Headline>
      <View accessible style={styles.steps}>
        {steps.map((step, place) => (
          <View key={step} style={styles.step}>
            <Body style={styles.number}>{ordinal(place)}</Body>
            <Body style={styles.text}>{step}</Body>
          </View>
        ))}
      </View>
      <NoteBox>
        <Body>
          {localize('LABEL')(
            'Note: The online assessment requires a visual test. If you are unable to complete this, please ask a friend.',
          )}
        </Body>
      </NoteBox>
      {alert}
    </FlowBody>
  );
}

/**
 * Defined below the component that uses it, which works because the constant is read only at
 * render time, after the module has loaded.
 */
const NoteBox = styled(View, {
  marginTop: 8,
  padding: 16,
  borderRadius: 6,
  borderLeftWidth: 6,
  borderLeftColor: theme.colors.primary,
  backgroundColor: theme.colors.cardBackgroundColor,
});

/**
 * The minimum width of the number lines up the texts of the rows, and flex lets a long text wrap
 * beside its number.
 */
const styles = StyleSheet.create({
  steps: { gap: 8 },
  step: { flexDirection: 'row', gap: 4 },
  number: { minWidth: 20 },
  text: { flex: 1 },
});
