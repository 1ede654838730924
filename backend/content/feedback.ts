/*
 * Takes ratings of articles and wishes for new ones as mutations, and keeps them in memory for as
 * long as the resolvers live. A rating comes first and returns a random id, with which a second
 * call adds categories and comments. The checks run before anything is stored or changed, so a
 * refused call leaves no trace.
 */
import { randomUUID } from 'node:crypto';
import type { Resolvers } from '../core/context.ts';
import { badInput } from '../core/refusals.ts';
import { checkService, type DeviceInput, outage } from './devices.ts';
import { findEntry } from './library/shelves.ts';
import { withInput } from './queries.ts';

interface Rating {
  sentiment: string;
  contentItemId: string;
  device: DeviceInput;
}

interface Details {
  categories: string[];
  comments?: string;
}

/**
 * The word 'outage' in lower case, anywhere in a comment, makes the call fail as if the library
 * were down.
 */
function checkComments({ comments }: Details): void {
  if (comments?.includes('outage')) throw outage();
}

/** Ratings and wishes. Only who has made a rating knows its id, and so can add to it. */
export function makeFeedback(): Resolvers {
  const ratings = new Map<string, Rating & Details & { id: string }>();
  const requests: { id: string; category: string }[] = [];

  const Mutation = {
    expressSentimentTowardContentItem: withInput((rating: Rating) => {
      checkService(rating.device, 'feedback');
      if (!findEntry(rating.contentItemId)) throw badInput('There is no such content item.');
      // The categories stay empty until addToContentItemFeedback brings some.
      const feedback = { ...rating, id: randomUUID(), categories: [] };
      ratings.set(feedback.id, feedback);
      return feedback;
    }),

    addToContentItemFeedback: withInput(
      ({ contentItemFeedbackId, ...details }: Details & { contentItemFeedbackId: string }) => {
        checkComments(details);
        const feedback = ratings.get(contentItemFeedbackId);
        if (!feedback) throw badInput('There is no such feedback.');
        // Changes the stored object itself, so the map needs no second set. Fields that are sent
        // replace the old ones: categories ['A'] followed by ['B'] leave ['B'].
        return Object.assign(feedback, details);
      },
    ),

    requestContent: withInput(({ categories, ...wish }: Details & { device: DeviceInput }) => {
      checkService(wish.device, 'feedback');
      checkComments({ categories, ...wish });
      // One request per category, each with its own id: three categories make three requests with
      // the same comment, and an empty list makes none.
      const made = categories.map((category) => ({ ...wish, id: randomUUID(), category }));
      requests.push(...made);
      return made;
    }),
  };
  return { Mutation };
}
