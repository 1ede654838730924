/*
 * Draws the two result sections of the summary: verdict bands for the hardware tests and a card of
 * questions with Yes or No. Both build their rows with listItem, so a screen reader hears a row as
 * one text with its place in the list. The wording of a question isn't in the stored result; it is
 * looked up by id in the questions for the device type.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { DeviceType } from '@/config/deviceKinds';
import { localize } from '@/localization/localize';
import type { HardwareTestItem } from '@/platform/hardwareTests';
import { Body, Headline } from '@/ui/text/typography';
import { HardwareTest, ResultCode } from '../../hardwareTests';
import { failedLook, onVerdict, passedLook, VerdictBand } from '../../parts/verdictLooks';
import { PlainCard } from '../parts/valueParts';
import { hasPassed, questionsOf } from './resultLists';

const label = localize('LABEL');

/**
 * Only these three tests have a name to show; TestResults falls back to an empty title for another
 * id.
 */
const testNames = {
  [HardwareTest.TOUCH_SCREEN]: label('Touch Screen Test'),
  [HardwareTest.FRONT_CAMERA]: label('Front Camera Test'),
  [HardwareTest.REAR_CAMERA]: label('Back Camera Test'),
};

/** Makes a row one element for the screen reader. */
const listItem = (text: string, index: number, listLength: number) =>
  ({
    accessible: true,
    role: 'listitem',
    accessibilityLabel: text,
    accessibilityHint: label('{{position}} of {{listLength}}', { position: index + 1, listLength }),
  }) as const;

interface ResultItemProps {
  title: string;
  code: ResultCode;
  /**
   * Counts from 0; listItem adds 1, so index 0 in a list of 3 is announced as "1 of 3".
   */
  index: number;
  listLength: number;
}

/**
 * The failed look is spread into a new object to change its background, which leaves the shared
 * failedLook as it is for its other users.
 */
const ResultItem = ({ title, code, index, listLength }: ResultItemProps) => (
  <View {...listItem(title, index, listLength)}>
    <VerdictBand look={code === ResultCode.PASSED ? passedLook : { ...failedLook, background: '#F2C1C1' }}>
      <Body style={onVerdict}>{title}</Body>
    </VerdictBand>
  </View>
);

/**
 * The caller has already split the tests, so one code stands for the whole list and picks the
 * heading, the testID and the look of its rows.
 */
export function TestResults({ tests, code }: { tests: readonly HardwareTestItem[]; code: ResultCode }) {
  // Without this an empty group would still show its heading; a watch, for instance, has no
  // hardware tests at all.
  if (tests.length === 0) return null;
  const isPassed = code === ResultCode.PASSED;
  return (
    <View testID={isPassed ? 'passed-tests' : 'failed-tests'} style={styles.section}>
      <Headline accessibilityRole="header">
        {isPassed ? label('Passed Tests:') : label('Failed Tests:')}
      </Headline>
      <View role="list" style={styles.section}>
        {tests.map(({ id }, index) => (
          <ResultItem
            key={id}
            title={testNames[id] ?? ''}
            code={code}
            index={index}
            listLength={tests.length}
          />
        ))}
      </View>
    </View>
  );
}

/** Two lines hold every question, but not in a large font. */
const Question = ({ text }: { text: string }) => (
  <Body numberOfLines={useWindowDimensions().fontScale > 1 ? undefined : 2} style={styles.question}>
    {text}
  </Body>
);

interface DeviceConditionViewProps {
  answers: readonly HardwareTestItem[];
  deviceType: DeviceType;
}

export const DeviceConditionView = ({ answers, deviceType }: DeviceConditionViewProps) => (
  <View style={styles.section}>
    <Headline accessibilityRole="header">{label('Device condition:')}</Headline>
    <PlainCard>
      <View role="list">
        {answers.map((answer, index) => {
          // The id picks the question, so deviceType must be that of the assessed device; an id
          // without a question gives an empty text.
          const deviceCondition = questionsOf(deviceType)[answer.id]?.questionSummary ?? '';
          // hasPassed accepts PASSED alone, so a skipped question reads No just like a failed one.
          const deviceConditionStatus = hasPassed(answer) ? label('Yes') : label('No');
          // This is what the screen reader says for the whole row, for example "No Service Battery
          // message, No".
          const text = label('{{deviceCondition}}, {{deviceConditionStatus}}', {
            deviceCondition,
            deviceConditionStatus,
          });
          // The rule is a top border from the second row on, so none stands above the first or
          // below the last.
          return (
            <View
              key={answer.id}
              {...listItem(text, index, answers.length)}
              style={[styles.answer, index > 0 && styles.ruled]}
            >
              <Question text={deviceCondition} />
              <Headline>{deviceConditionStatus}</Headline>
            </View>
          );
        })}
      </View>
    </PlainCard>
  </View>
);

/**
 * The question takes the free width and wraps there, which keeps Yes or No beside it at the end of
 * the row.
 */
const styles = StyleSheet.create({
  section: { gap: 8 },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 16, marginHorizontal: 16, paddingVertical: 12 },
  ruled: { borderTopWidth: 1, borderTopColor: '#EEEEEE' },
  question: { flex: 1 },
});
