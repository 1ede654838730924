import { createSlice } from '@reduxjs/toolkit';

export interface AccountVerificationState {
  /** One-time codes sent and entered since the last right one. */
  oneTimeCode: { numGenerated: number; numAttempts: number };
}

const initialState: AccountVerificationState = { oneTimeCode: { numGenerated: 0, numAttempts: 0 } };

export const accountVerificationSlice = createSlice({
  name: 'accountVerification',
  initialState,
  reducers: {
    incrementGenerated(state) {
      state.oneTimeCode.numGenerated += 1;
    },
    incrementAttempts(state) {
      state.oneTimeCode.numAttempts += 1;
    },
    reset: () => initialState,
  },
});

export const accountVerificationActions = accountVerificationSlice.actions;
