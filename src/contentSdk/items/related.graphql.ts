/*
 * Queries for the guides related to one guide, which is named by its id in the input. They spread
 * the same fragments as the other lists, so a factory can build an item from either source.
 */
import { graphql } from '../client/graphql';
import {
  KorvelHowToContentItemFragment,
  KorvelTroubleshootingContentItemFragment,
} from './fragments.graphql';

export const RelatedKorvelHowToContentItemsQuery = graphql(
  `
  query RelatedKorvelHowToContentItemsQuery($input: RelatedKorvelHowToContentItemsInput!) {
    relatedKorvelHowToContentItems(input: $input) {
      ...KorvelHowToContentItemFragment
    }
  }
`,
  KorvelHowToContentItemFragment,
);

export const RelatedKorvelTroubleshootingContentItemsQuery = graphql(
  `
  query RelatedKorvelTroubleshootingContentItemsQuery($input: RelatedKorvelTroubleshootingContentItemsInput!) {
    relatedKorvelTroubleshootingContentItems(input: $input) {
      ...KorvelTroubleshootingContentItemFragment
    }
  }
`,
  KorvelTroubleshootingContentItemFragment,
);
