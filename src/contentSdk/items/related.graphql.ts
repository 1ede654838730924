import { graphql } from '../client/graphql';
import { KorvelHowToContentItemFragment } from './fragments.graphql';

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
