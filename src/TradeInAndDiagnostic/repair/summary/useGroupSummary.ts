/*
 * Loads the stored results of a diagnostic group and sorts them into passed, failed and skipped
 * lists for the summary screen. One effect does the reading, sets the state and tracks the
 * completed event, so the counts in analytics come from the same lists that are shown.
 */
import { useEffect, useState } from 'react';
import { analytics } from '@/services/analytics/analytics';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import type { HardwareTest } from '../../hardwareTests';
import { type DiagnosticGroup, TestResult, type TestResultEntry } from '../../runner/testRun';
import { getPersistedTestResults } from '../../runner/testRunStorage';
import { DiagnosticsTestsCompletedEvent } from '../repairEvents';

export interface GroupSummary {
  passedTestList: HardwareTest[];
  failedTestList: HardwareTest[];
  skippedTestList: HardwareTest[];
}

/**
 * Order within a list follows the stored entries. The last branch takes whatever is neither passed
 * nor skipped, so no entry gets lost.
 */
function summaryOf(entries: TestResultEntry[]): GroupSummary {
  const summary: GroupSummary = { passedTestList: [], failedTestList: [], skippedTestList: [] };
  for (const { title, result } of entries) {
    if (result === TestResult.PASSED) summary.passedTestList.push(title);
    else if (result === TestResult.SKIPPED) summary.skippedTestList.push(title);
    else summary.failedTestList.push(title);
  }
  return summary;
}

/** Reads the group's stored results and reports them. Without any there is no verdict, so that is an error. */
export function useGroupSummary(
  group: DiagnosticGroup,
): [GroupSummary | 'Loading' | 'Error', retry: () => void] {
  const [summary, setSummary] = useState<GroupSummary | 'Loading' | 'Error'>('Loading');
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new attempt reads again
  useEffect(() => {
    // Clears an earlier error or another group's lists while the new read is under way.
    setSummary('Loading');
    // What whenAnswered returns becomes the effect's cleanup, which React runs before the next
    // read and on unmount.
    return whenAnswered(
      getPersistedTestResults(group),
      (testResult) => {
        // Leaves before the event is tracked, so an empty run is never reported as completed.
        if (testResult.length === 0) return setSummary('Error');
        const lists = summaryOf(testResult);
        setSummary(lists);
        analytics.trackEvent(
          DiagnosticsTestsCompletedEvent({
            hardwareTestGroup: group,
            testResult,
            totalPassed: lists.passedTestList.length,
            totalFailed: lists.failedTestList.length,
            totalSkipped: lists.skippedTestList.length,
          }),
        );
      },
      () => setSummary('Error'),
    );
  }, [group, attempt]);

  // Raising the number is what reruns the effect. Two calls from the same render set the same
  // number and so cause one read.
  return [summary, () => setAttempt(attempt + 1)];
}
