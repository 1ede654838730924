/*
 * Builds the analytics events for the repair diagnostics flow, from choosing a category to
 * submitting the results. The builders send nothing themselves: they return a name with its
 * extras, and the calling screen, hook or submission code passes that to analytics.trackEvent.
 */
import type { AnalyticsEvent } from '@/services/analytics/events';
import type { DiagnosticGroup, TestResultEntry } from '../runner/testRun';

interface OfGroup {
  hardwareTestGroup: DiagnosticGroup;
}

export const DeviceIssueCategorySelectedEvent = ({ hardwareTestGroup }: OfGroup): AnalyticsEvent => ({
  name: 'Device issue category selected',
  extras: { 'Test category': hardwareTestGroup },
});

export const DiagnosticsTestsStartedEvent = ({ hardwareTestGroup }: OfGroup): AnalyticsEvent => ({
  name: 'Diagnostics tests started',
  extras: { 'Test category': hardwareTestGroup },
});

interface CompletedRun extends OfGroup {
  testResult: TestResultEntry[];
  totalPassed: number;
  totalFailed: number;
  totalSkipped: number;
}

/**
 * The outcome is decided in order of severity: 3 passed, 1 failed and 2 skipped gives 'Failed',
 * while 3 passed, 0 failed and 2 skipped gives 'Skipped'. 'Passed' is the fallback, so counts of
 * 0, 0 and 0 would also give it.
 */
export const DiagnosticsTestsCompletedEvent = (run: CompletedRun): AnalyticsEvent => ({
  name: 'Diagnostics tests completed',
  extras: {
    'Test category': run.hardwareTestGroup,
    'Test results details': run.testResult,
    'Total passed': run.totalPassed,
    'Total failed': run.totalFailed,
    'Total skipped': run.totalSkipped,
    'Test outcome': run.totalFailed > 0 ? 'Failed' : run.totalSkipped > 0 ? 'Skipped' : 'Passed',
  },
});

interface Attempt {
  result: 'Success' | 'Failure';
  reason: string;
  retry: boolean;
}

export const DiagnosticsTestsResultsSubmittedEvent = ({
  result,
  reason,
  retry,
}: Attempt): AnalyticsEvent => ({
  name: 'Diagnostics tests results submitted',
  extras: { Result: result, Reason: reason, Retry: retry },
});
