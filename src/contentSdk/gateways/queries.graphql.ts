/*
 * GraphQL documents for the queries that the gateways send. Those whose lists can mix kinds spread
 * the shared fragments, while those for one linked kind name their fields directly. What is
 * selected here has to match what the gateways and itemsOf read. The __typename by which itemsOf
 * tells kinds apart isn't written out, since Apollo Client adds it by default.
 */
import { graphql } from '../client/graphql';
import {
  KorvelHowToContentItemFragment,
  KorvelTroubleshootingContentItemFragment,
  LinkedHowToContentItemFragment,
  LinkedLifestyleContentItemFragment,
  LinkedManualContentItemFragment,
  LinkedTroubleshootingContentItemFragment,
  LinkedTutorialContentItemFragment,
  LinkedVideoContentItemFragment,
} from '../items/fragments.graphql';

/**
 * The fragments are spread in the text and also passed as arguments after it. One that is added or
 * removed in either place has to change in the other too.
 */
export const HowToContentItemsQuery = graphql(
  `
  query HowToContentItemsQuery($input: HowToContentItemsInput!) {
    howToContentItems(input: $input) {
      ...KorvelHowToContentItemFragment
      ...LinkedHowToContentItemFragment
    }
  }
`,
  KorvelHowToContentItemFragment,
  LinkedHowToContentItemFragment,
);

/**
 * Each fragment is on a concrete type, so an entry gets the fields of the one that fits it, and
 * the order of the spreads doesn't matter.
 */
export const TroubleshootingContentItemsQuery = graphql(
  `
  query TroubleshootingContentItemsQuery($input: TroubleshootingContentItemsInput!) {
    troubleshootingContentItems(input: $input) {
      ...LinkedTroubleshootingContentItemFragment
      ...KorvelTroubleshootingContentItemFragment
    }
  }
`,
  KorvelTroubleshootingContentItemFragment,
  LinkedTroubleshootingContentItemFragment,
);

/**
 * With only one kind in the list, subCategory needs no alias to avoid a clash. The gateway copies
 * it to the aliased name afterwards.
 */
export const LinkedLifestyleContentItemsQuery = graphql(`
  query LinkedLifestyleContentItemsQuery($input: LinkedLifestyleContentItemsInput!) {
    linkedLifestyleContentItems(input: $input) {
      id title url cosmeticUrl subCategory contentProvider { id } isTrending
    }
  }
`);

/**
 * There is no isTrending here, as manual items don't carry it.
 */
export const LinkedManualContentItemsQuery = graphql(`
  query LinkedManualContentItemsQuery($input: LinkedManualContentItemsInput!) {
    linkedManualContentItems(input: $input) {
      id title url cosmeticUrl subCategory contentProvider { id }
    }
  }
`);

export const LinkedVideoContentItemsQuery = graphql(`
  query LinkedVideoContentItemsQuery($input: LinkedVideoContentItemsInput!) {
    linkedVideoContentItems(input: $input) {
      id title url cosmeticUrl subCategory contentProvider { id } isTrending
    }
  }
`);

/**
 * Selects neither cosmeticUrl nor a sub-category, because a tutorial item has neither.
 */
export const LinkedTutorialContentItemQuery = graphql(`
  query LinkedTutorialContentItemQuery($input: LinkedTutorialContentItemInput!) {
    linkedTutorialContentItem(input: $input) {
      id url title contentProvider { id }
    }
  }
`);

/**
 * The ServerEntry type is derived from this query's result, so the fragments here set which kinds
 * and fields itemsOf can read. A new kind needs a fragment here and a case there, or its entries
 * are left out of the results.
 */
export const SearchContentItemsQuery = graphql(
  `
  query SearchContentItemsQuery($input: ContentItemSearchInput!) {
    searchContentItems(input: $input) {
      ...KorvelHowToContentItemFragment
      ...LinkedHowToContentItemFragment
      ...LinkedVideoContentItemFragment
      ...LinkedManualContentItemFragment
      ...LinkedLifestyleContentItemFragment
      ...KorvelTroubleshootingContentItemFragment
      ...LinkedTroubleshootingContentItemFragment
      ...LinkedTutorialContentItemFragment
    }
  }
`,
  KorvelHowToContentItemFragment,
  LinkedHowToContentItemFragment,
  LinkedManualContentItemFragment,
  LinkedVideoContentItemFragment,
  LinkedLifestyleContentItemFragment,
  KorvelTroubleshootingContentItemFragment,
  LinkedTroubleshootingContentItemFragment,
  LinkedTutorialContentItemFragment,
);

/**
 * The gateway reads all of these but id. By default, Apollo's cache uses the id together with
 * __typename to tell objects apart.
 */
export const DeviceSearchQuery = graphql(`
  query DeviceSearchQuery($input: DeviceSearchInput!) {
    searchDevices(input: $input) {
      id brand model type displayName
    }
  }
`);
