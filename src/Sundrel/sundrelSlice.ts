/*
 * Holds the cart: the chosen bundle, the optional coverages picked from it, and whether a save is
 * running. A bundle has to be set through initializeCart before addToCart has any effect.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Coverage, CoverageBundle } from './data/coverage';

interface CoverageCartState {
  /** The optional coverages, in the order in which they were chosen. */
  selectedCoverages: Coverage[];
  bundle?: CoverageBundle;
  isSaving: boolean;
}

/**
 * Only adds the type; selectors read the cart under this key, whereas the slice's name merely
 * prefixes its action types.
 */
declare module '@/services/store/appState' {
  interface AppState {
    sundrel: CoverageCartState;
  }
}

const initialState: CoverageCartState = { selectedCoverages: [], isSaving: false };

export const pointsOf = (coverages: readonly Coverage[]): number =>
  coverages.reduce((sum, { creditPoints }) => sum + creditPoints, 0);

const sundrelSlice = createSlice({
  name: 'coveragesCart',
  initialState,
  reducers: {
    // Ignores the coverage without a word if there is no bundle, if it would exceed the limit, or
    // if it is already there. With 80 of 100 points used, 20 more are accepted and 21 are not.
    addToCart({ bundle, selectedCoverages }, { payload }: PayloadAction<Coverage>) {
      if (!bundle || pointsOf(selectedCoverages) + payload.creditPoints > bundle.maxCreditPoints) return;
      if (selectedCoverages.some(({ productCode }) => productCode === payload.productCode)) return;
      selectedCoverages.push({ ...payload, isInCart: true });
    },
    removeFromCart(cart, { payload }: PayloadAction<Coverage>) {
      cart.selectedCoverages = cart.selectedCoverages.filter(
        (one) => one.productCode !== payload.productCode,
      );
    },
    // Drops the bundle and the saving flag too, not just the coverages.
    clearCart: () => initialState,
    initializeCart(cart, { payload }: PayloadAction<{ bundle: CoverageBundle; shouldPreload: boolean }>) {
      cart.bundle = payload.bundle;
      cart.selectedCoverages = payload.bundle.coverages
        .filter(({ isSelected, isCore }) => payload.shouldPreload && isSelected && !isCore)
        .map((coverage) => ({ ...coverage, isInCart: true }));
    },
    setIsSaving(cart, { payload }: PayloadAction<boolean>) {
      cart.isSaving = payload;
    },
  },
});

export const { actions: sundrelActions, reducer: sundrelReducer } = sundrelSlice;
