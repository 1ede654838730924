import { createSlice } from '@reduxjs/toolkit';

type DiagnosticGroup = 'Audio' | 'Battery' | 'Camera' | 'Connectivity' | 'Display';

export interface TestRunsState {
  /** The last hardware-test run of each group. */
  testRuns: Record<DiagnosticGroup, unknown>;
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

export const testRunsSlice = createSlice({ name: 'testRuns', initialState, reducers: {} });
