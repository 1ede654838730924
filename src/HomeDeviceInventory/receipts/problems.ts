/*
 * Maps each kind of receipt problem to its two texts, what happened and what to do. The screen and
 * the card pass only the key around.
 */
import { localize } from '@/localization/localize';
import type { ReceiptProblem } from './PurchaseReceiptErrorMessage';

const label = localize('LABEL');
const checkConnection = label(
  'An issue with your connection occurred. Check your network settings and try again.',
);

/**
 * `satisfies` checks the texts but keeps the exact keys, from which the card derives the type of
 * its `problem`.
 */
export const problems = {
  tooLarge: { messageText: label('Upload Failed'), actionText: label('File size was too large. Try again.') },
  unusable: {
    messageText: label('There’s an issue with your file.'),
    actionText: label('Please choose another file to upload. '),
  },
  notUploaded: { messageText: label('Upload Failed'), actionText: checkConnection },
  notFetched: { messageText: label('We couldn’t load your receipt.'), actionText: checkConnection },
} satisfies Record<string, ReceiptProblem>;
