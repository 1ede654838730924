import * as review from 'expo-store-review';

export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Resolves when the phone's review prompt has ended; true when it was shown. */
  requestReview(): Promise<boolean>;
}

export const storeReview: StoreReview = {
  isAvailable: review.isAvailableAsync,
  async requestReview() {
    await review.requestReview();
    return true;
  },
};
