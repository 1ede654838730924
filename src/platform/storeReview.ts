import { isSimulated } from './phone/isSimulated';
import { storeReview as simulated } from './phone/storeReview';

export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Resolves when the phone's review prompt has ended; true when it was shown. */
  requestReview(): Promise<boolean>;
}

function onPhone(): StoreReview {
  const review = require('expo-store-review') as typeof import('expo-store-review');
  return {
    isAvailable: review.isAvailableAsync,
    async requestReview() {
      await review.requestReview();
      return true;
    },
  };
}

export const storeReview = isSimulated ? simulated : onPhone();
