import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { Card } from '@/ui/cards/Card';
import { Alert } from '../alertKit/Alert';
import { AlertScreen } from '../alertKit/AlertScreen';
import { Section, SectionDivider, SectionTitle, SubSectionTitle } from '../alertKit/alertTexts';
import { type Paragraph, Paragraphs } from '../alertKit/Paragraphs';
import { type IssueType, issuesOf } from './issueTypes';
import { SymptomView } from './SymptomView';

const title = localize('TITLE');
const label = localize('LABEL');

const advice: Paragraph[] = [
  [
    label('Use the power adapter that came with your device.'),
    label('Other power adapters can charge slowly, not at all, or damage your device or battery.'),
  ],
  [
    label('Keep it cool.'),
    label(
      "Avoid situations where your device can overheat. Your battery will drain much faster when it's hot, even if you're not using it. This kind of drain can damage your battery. (Your device warms up when it's plugged in, so don’t keep it charging more than needed.",
    ),
  ],
  [
    label('Charge as much or little as needed.'),
    label(
      'You don’t need to teach your device how much capacity the battery has by going from full to zero charge, or from zero to full charge.',
    ),
  ],
];

/** The battery does worse than those of phones like it. */
export const BatteryPerformanceAlertScreen = ({ route }: ScreenProps<'BatteryPerformanceAlertScreen'>) => (
  <AlertScreen>
    <BatteryPerformanceAlert issues={issuesOf(route.params)} />
  </AlertScreen>
);

const BatteryPerformanceAlert = ({ issues }: { issues: readonly IssueType[] }) => (
  <Alert>
    <Section>
      <BatteryPerformanceTitle />
      {issues.length > 1 ? (
        <BatteryPerformanceMultiSymptomView issues={issues} />
      ) : (
        <SymptomView type={issues[0]} backgroundColor="#f9f9f9" style={styles.onlySymptom} />
      )}
    </Section>
    <SectionDivider />
    <Section>
      <HowToSectionTitle />
      <HowToDescriptionText />
    </Section>
  </Alert>
);

const BatteryPerformanceTitle = () => (
  <SectionTitle style={styles.title}>{title('Your battery is performing poorly')}</SectionTitle>
);
const HowToSectionTitle = () => (
  <SectionTitle>{title('How to get the most life from your battery')}</SectionTitle>
);
const HowToDescriptionText = () => <Paragraphs paragraphs={advice} />;

function BatteryPerformanceMultiSymptomView({ issues }: { issues: readonly IssueType[] }) {
  // On a narrow phone too, a card is whole and the next one peeks in.
  const maxWidth = Math.min(300, useWindowDimensions().width - 64);
  return (
    <View>
      <SubSectionTitle>{[issues.length, title('symptoms were detected')].join(' ')}</SubSectionTitle>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        tabIndex={0}
        style={styles.row}
        contentContainerStyle={styles.cards}
      >
        {issues.map((issue) => (
          <Card key={issue} style={[styles.card, { maxWidth }]}>
            <SymptomView type={issue} backgroundColor="#ffffff" />
          </Card>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 24 },
  onlySymptom: { paddingTop: 8, paddingHorizontal: 16, borderRadius: 12 },
  row: { margin: -16 },
  cards: { paddingHorizontal: 32, paddingTop: 16, paddingBottom: 24, alignItems: 'flex-start' },
  card: { margin: 4, padding: 24, paddingBottom: 8, backgroundColor: '#ffffff' },
});
