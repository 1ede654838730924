/*
 * Runs hardware tests through the SDK and turns the result codes into stored verdicts. Both entry
 * points start the SDK first and then share one helper, which runs the tests, translates the codes
 * and saves the run. A group's run is held in the app store at that point, while a run without a
 * group is persisted at once. A run that brings no results is reported as ABORTED.
 */
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import type { HardwareTestRunResult, HardwareTestTheme } from '@/platform/hardwareTests';
import { type HardwareTest, ResultCode, runTests, startSdk } from '../hardwareTests';
import { testsOfGroup } from './groupTestLists';
import { type DiagnosticGroup, TestResult } from './testRun';
import {
  removeDiagnosticGroupFromAsyncStore,
  removePersistedTestResults,
  saveDeviceDiagnosticsTestRun,
} from './testRunStorage';
import { defaultTestTheme } from './testThemes';

export enum TestRunStatus {
  ABORTED = 0,
  COMPLETED = 1,
}

type Outcome = HardwareTestRunResult | TestRunStatus.ABORTED;

function verdictOf(resultCode: ResultCode): TestResult {
  if (resultCode === ResultCode.PASSED) return TestResult.PASSED;
  // A skip keeps its own verdict only while markSkipTestFailed is off. With it on, a skip becomes
  // FAILED, as does every other code that isn't PASSED.
  const staysSkipped = resultCode === ResultCode.SKIPPED && !whiteLabelConfiguration.markSkipTestFailed;
  return staysSkipped ? TestResult.SKIPPED : TestResult.FAILED;
}

async function runTestsWithCancelledStatePossibility(
  hardwareTests: readonly HardwareTest[],
  theme: HardwareTestTheme,
  diagnosticGroup?: DiagnosticGroup,
): Promise<Outcome> {
  const run = await runTests({ hardwareTests }, theme);
  // A run without a single result is not saved; one result is enough to make it count as a run.
  if (run.results.length === 0) return TestRunStatus.ABORTED;
  const testResults = run.results.map(({ id, resultCode }) => ({ title: id, result: verdictOf(resultCode) }));
  await saveDeviceDiagnosticsTestRun({
    testRun: { diagnosticGroup, sessionId: Date.now(), testResults },
    persistImmediately: !diagnosticGroup,
  });
  return run;
}

/** The group's earlier results go once the tests are known to start, also when the user then ends them. */
export async function runGroupTestsFor(
  group: DiagnosticGroup,
  theme = defaultTestTheme,
): Promise<Outcome | undefined> {
  // This check and the test list come before the removals, so if either fails the group's earlier
  // results stay stored.
  if (!(await startSdk())) return undefined;
  const tests = await testsOfGroup(group);
  await removePersistedTestResults(group);
  await removeDiagnosticGroupFromAsyncStore();
  return tests.length > 0 ? runTestsWithCancelledStatePossibility(tests, theme, group) : undefined;
}

/** The certification's run; its verdicts replace those of the same tests in the stored results. */
export async function runYeltoNextTests(tests: readonly HardwareTest[]): Promise<TestRunStatus> {
  if (!(await startSdk())) return TestRunStatus.ABORTED;
  const outcome = await runTestsWithCancelledStatePossibility(tests, defaultTestTheme);
  return outcome === TestRunStatus.ABORTED ? outcome : TestRunStatus.COMPLETED;
}
