import type { Features } from './featureTypes';

/** The page of the last claim card, even of a disabled one; empty without one. */
export const getClaimUrl = (planCardsFeature: Features['planCardsFeature']): string =>
  planCardsFeature?.cards.filter(({ type }) => type === 'FILE_CLAIM').pop()?.url ?? '';
