import type { DiagnosticGroupName } from '@/config/routes/hardwareTests';
import type { HardwareTest } from '../hardwareTests';

export const TestResult = { PASSED: 'Passed', FAILED: 'Failed', SKIPPED: 'Skipped' } as const;
export type TestResult = (typeof TestResult)[keyof typeof TestResult];

export type DiagnosticGroup = DiagnosticGroupName;
export const DiagnosticGroup = {
  Audio: 'Audio',
  Battery: 'Battery',
  Camera: 'Camera',
  Connectivity: 'Connectivity',
  Display: 'Display',
} as const;

/** In the order in which they are listed everywhere. */
export const diagnosticGroups: readonly DiagnosticGroup[] = Object.values(DiagnosticGroup);

export interface TestResultEntry {
  title: HardwareTest;
  result: TestResult;
}

export interface DiagnosticsTestRun {
  /** A certification run has none. */
  diagnosticGroup?: DiagnosticGroup;
  /** When the results were saved, in milliseconds. */
  sessionId: number;
  testResults: TestResultEntry[];
}

/** A retake replaces the verdicts of the tests that ran; the list keeps its length and order. */
export const mergeTestResults = (stored: readonly TestResultEntry[], retaken: readonly TestResultEntry[]) =>
  stored.map((entry) => retaken.find(({ title }) => title === entry.title) ?? entry);

/** False without any result. */
export const allAre = (result: TestResult, entries: readonly TestResultEntry[]): boolean =>
  entries.length > 0 && entries.every((entry) => entry.result === result);
