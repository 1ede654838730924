import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export interface ExperimentsState {
  /** The experiment groups that the gateway put this install into. */
  groupIds: string[];
}

const initialState: ExperimentsState = { groupIds: [] };

const replaceGroups = (_: ExperimentsState, { payload }: PayloadAction<string[]>): ExperimentsState => ({
  groupIds: payload,
});

export const experimentsSlice = createSlice({
  name: 'experiments',
  initialState,
  reducers: {
    /** Groups from the gateway, which are then stored. */
    setExperimentGroups: replaceGroups,
    /** Groups from the storage of an earlier run. */
    initializeExperimentGroups: replaceGroups,
  },
});

export const experimentsActions = experimentsSlice.actions;
