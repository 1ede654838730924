/*
 * Lays out a screen test's result: the overall message, one card for each of the two tests, and
 * the buttons. It decides nothing about the outcome itself; texts, card states and handlers arrive
 * as props. Colours follow from whether a test failed, both for the badge at the top and for the
 * cards.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body, Headline } from '@/ui/text/typography';
import { Bold } from '../parts/Bold';
import { FlowBody } from '../parts/FlowBody';
import { OutcomeMessage } from '../parts/OutcomeMessage';
import { failedLook, onVerdict, passedLook, VerdictBadge, VerdictBand } from '../parts/verdictLooks';
import type { CardOfTest, ResultLayout } from './determineScreen';
import { FailedStateButtons, type FailedStateButtonsProps } from './FailedStateButtons';
import { TouchScreenCard, TutorialCard } from './helpCards';

const resultsHeading = 'Screen Test Results';

/**
 * The copy replaces the background of failedLook for this view alone and leaves the shared look
 * unchanged.
 */
const lookOf = (hasFailed: boolean) => (hasFailed ? { ...failedLook, background: '#f6dddd' } : passedLook);

/**
 * The badge shows a failure as soon as the list of failed tests has an entry, so one failed test
 * out of two is enough. The help for the crack test belongs to the first card and the touchscreen
 * tips to the second, so the order of the cards matters.
 */
export const HardwareTestResultView = ({
  titles,
  test,
  firstCard,
  secondCard,
  ...buttons
}: ResultLayout & FailedStateButtonsProps) => (
  <FlowBody buttons={<FailedStateButtons {...buttons} />}>
    <OutcomeMessage
      picture={<WarningBubble hasFailed={test.length > 0} />}
      title={titles.titleText}
      text={titles.subtitleText}
    />
    <Body style={styles.centred}>{titles.bodyText}</Body>
    <Headline accessibilityRole="header">{resultsHeading}</Headline>
    <ResultCard {...firstCard}>
      <TutorialCard />
    </ResultCard>
    <ResultCard {...secondCard}>
      <TouchScreenCard />
    </ResultCard>
    {titles.underText && <Body>{titles.underText}</Body>}
  </FlowBody>
);

const WarningBubble = ({ hasFailed }: { hasFailed: boolean }) => <VerdictBadge look={lookOf(hasFailed)} />;

/** Its children are the help for a failed test. */
function ResultCard({ description, hasFailed, children }: PropsWithChildren<CardOfTest>) {
  // The same look colours the bubble and the band, so the help below the band sits on the
  // verdict's colour.
  const look = lookOf(hasFailed);
  const bubbleColor = look.background;
  return (
    <View style={[styles.bubble, { backgroundColor: bubbleColor }]}>
      <VerdictBand look={look}>
        <Body style={onVerdict}>
          <Bold>{hasFailed ? 'Failed: ' : 'Passed: '}</Bold>
          {description}
        </Body>
      </VerdictBand>
      {hasFailed && <View style={styles.help}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  bubble: { borderRadius: 12 },
  help: { padding: 16, paddingTop: 0 },
});
