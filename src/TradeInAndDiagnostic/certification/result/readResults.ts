/*
 * Reads the stored test results and splits them into passed and failed, with an overall verdict
 * beside them. The function doesn't reject on a failed read: the lists become empty or the verdict
 * false.
 */
import type { HardwareTest } from '../../hardwareTests';
import { TestResult } from '../../runner/testRun';
import { getPersistedTestResults, haveAllPersistedTestsPassed } from '../../runner/testRunStorage';
import { screenTests } from '../requiredTests';

export interface CertificationResults {
  haveAllTestsPassed: boolean;
  passedTestList: HardwareTest[];
  /** Skipped tests, too. */
  failedTestList: HardwareTest[];
}

/** What can't be read has not passed. */
export async function readResults(): Promise<CertificationResults> {
  const entries = await getPersistedTestResults().catch(() => []);
  // Each entry lands in exactly one list, since whatever isn't PASSED counts as failed. Sorting
  // follows screenTests; a test that isn't in it has index -1 and comes first.
  const testsThat = (havePassed: boolean) =>
    entries
      .filter(({ result }) => (result === TestResult.PASSED) === havePassed)
      .map(({ title }) => title)
      .sort((one, other) => screenTests.indexOf(one) - screenTests.indexOf(other));
  return {
    haveAllTestsPassed: await haveAllPersistedTestsPassed().catch(() => false),
    passedTestList: testsThat(true),
    failedTestList: testsThat(false),
  };
}
