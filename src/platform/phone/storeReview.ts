/*
 * Asks for a store rating in a dialog on the drawn phone, once the app is in front. An undrawn
 * phone answers true without a dialog.
 */
import type { StoreReview } from '../storeReview';
import { Whitelabel } from '../whitelabel';
import { isDrawn } from './draw';
import { inFront } from './presence';
import { show } from './screen';
import { standIn } from './standIn';

export const storeReview: StoreReview = standIn(
  'storeReview',
  {
    isAvailable: () => true,
    async requestReview() {
      if (!isDrawn) return true;
      await inFront();
      await show('dialog', {
        title: `Enjoying ${Whitelabel.longName}?`,
        message: 'Tap a star to rate it on the store.',
        buttons: [{ text: '★★★★★' }, { text: 'Not Now', style: 'cancel' }],
      });
      // The pressed button isn't looked at, so "Not Now" gives true as well.
      return true;
    },
  },
  100,
);
