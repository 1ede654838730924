/*
 * Plays the store's review prompt as a dialog on the drawn screen.
 */
import { isDrawn } from '../phone/draw';
import { inFront } from '../phone/presence';
import { show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { StoreReview } from '.';

export const storeReview: StoreReview = standIn(
  'storeReview',
  {
    isAvailable: () => true,
    async requestReview() {
      // Undrawn, there is no dialog to wait for, so the prompt counts as shown.
      if (!isDrawn) return true;
      await inFront();
      await show('dialog', {
        title: `Enjoying ${Whitelabel.longName}?`,
        message: 'Tap a star to rate it on the store.',
        buttons: [{ text: '★★★★★' }, { text: 'Not Now', style: 'cancel' }],
      });
      // The answer is not looked at: the stars and Not Now both give true.
      return true;
    },
  },
  100,
);
