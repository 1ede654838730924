/*
 * Holds at most one test run per diagnostic group in the Redux store until it is removed. A run
 * enters by addTestRun, which replaces what the group held, or by updateTestRun, which merges its
 * results into the held ones. Runs without a group are dropped by both.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type DiagnosticGroup, type DiagnosticsTestRun, mergeTestResults } from './runner/testRun';

interface TestRunsState {
  /** The run of each group that hasn't reached the results service yet. */
  testRuns: Record<DiagnosticGroup, DiagnosticsTestRun | undefined>;
}

declare module '@/services/store/appState' {
  interface AppState {
    testRuns: TestRunsState;
  }
}

const initialState: TestRunsState = {
  testRuns: {
    Audio: undefined,
    Battery: undefined,
    Camera: undefined,
    Connectivity: undefined,
    Display: undefined,
  },
};

export const testRunsSlice = createSlice({
  name: 'testRuns',
  initialState,
  reducers: {
    addTestRun({ testRuns }, { payload: run }: PayloadAction<DiagnosticsTestRun>) {
      if (run.diagnosticGroup) testRuns[run.diagnosticGroup] = run;
    },
    updateTestRun({ testRuns }, { payload: run }: PayloadAction<DiagnosticsTestRun>) {
      if (!run.diagnosticGroup) return;
      // Only the results are merged; the other fields come from the new run. With nothing held,
      // the run is stored as it is.
      const held = testRuns[run.diagnosticGroup]?.testResults;
      testRuns[run.diagnosticGroup] = held
        ? { ...run, testResults: mergeTestResults(held, run.testResults) }
        : run;
    },
    removeTestRun({ testRuns }, { payload: group }: PayloadAction<DiagnosticGroup>) {
      // The key stays and its value becomes undefined, since the Record type requires all groups
      // to be present.
      testRuns[group] = undefined;
    },
  },
});

export const { addTestRun, updateTestRun, removeTestRun } = testRunsSlice.actions;
