import { createSlice } from '@reduxjs/toolkit';

/** The cart of the coverage selection. */
export interface SundrelState {
  selectedCoverages: unknown[];
  bundle?: unknown;
  isSaving: boolean;
}

const initialState: SundrelState = { selectedCoverages: [], isSaving: false };

export const sundrelSlice = createSlice({ name: 'coveragesCart', initialState, reducers: {} });
