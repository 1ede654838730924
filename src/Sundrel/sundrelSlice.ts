import { createSlice } from '@reduxjs/toolkit';

/** The cart of the coverage selection. */
export interface SundrelState {
  selectedCoverages: unknown[];
  bundle?: unknown;
  isSaving: boolean;
}

declare module '@/services/store/appState' {
  interface AppState {
    sundrel: SundrelState;
  }
}

const initialState: SundrelState = { selectedCoverages: [], isSaving: false };

export const sundrelSlice = createSlice({ name: 'coveragesCart', initialState, reducers: {} });
