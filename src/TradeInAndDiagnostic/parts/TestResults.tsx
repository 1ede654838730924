/*
 * Lists tests as tinted rows under the heading of one result. The caller does the filtering:
 * `result` alone picks heading, look and test ID, and isn't checked against the tests. `Failed`,
 * for instance, gives the ID "Failed tests".
 */
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Body, Headline } from '@/ui/text/typography';
import type { HardwareTest } from '../hardwareTests';
import type { TestResult } from '../runner/testRun';
import { failedLook, onVerdict, passedLook, skippedLook, VerdictBand } from './verdictLooks';

const label = localize('LABEL');

const headings = {
  Passed: label('Passed Tests:'),
  Failed: label('Failed Tests:'),
  Skipped: label('Skipped Tests:'),
};
/**
 * Looked up by the value of `TestResult`, as `headings` is, so a new result needs an entry in
 * both.
 */
const looks = { Passed: passedLook, Failed: failedLook, Skipped: skippedLook };

interface TestResultsProps {
  testList: readonly HardwareTest[];
  result: TestResult;
  /** A test without a name gets no row. */
  nameOf: (test: HardwareTest) => string | undefined;
}

/** The tests that share a result, under its heading. */
export function TestResults({ testList, result, nameOf }: TestResultsProps) {
  // Without this, an empty list would leave a heading with nothing under it.
  if (testList.length === 0) return null;
  return (
    <View testID={`${result} tests`} style={styles.section}>
      <Headline accessibilityRole="header">{headings[result]}</Headline>
      {testList.map((test) => {
        const title = nameOf(test);
        return title && <ResultItem key={test} title={title} result={result} />;
      })}
    </View>
  );
}

const ResultItem = ({ title, result }: { title: string; result: TestResult }) => (
  <VerdictBand look={looks[result]}>
    <Body style={onVerdict}>{title}</Body>
  </VerdictBand>
);

const styles = StyleSheet.create({ section: { gap: 8 } });
