/*
 * GraphQL fragments with the fields of each kind of item, shared by the queries for mixed and
 * related lists. Each selects id, title and url, which isComplete demands, so leaving one out
 * would drop all items of that kind.
 */
import { graphql } from '../client/graphql';

/**
 * The alias is needed because GraphQL doesn't allow one response name to stand for fields of
 * different enum types in the same selection, even on different object types. The factory reads
 * the sub-category by this alias.
 */
export const KorvelHowToContentItemFragment = graphql(`
  fragment KorvelHowToContentItemFragment on KorvelHowToContentItem {
    id title url korvelHowToSubCategory: subCategory contentProvider { id }
  }
`);

export const LinkedHowToContentItemFragment = graphql(`
  fragment LinkedHowToContentItemFragment on LinkedHowToContentItem {
    id title url cosmeticUrl linkedHowToSubCategory: subCategory contentProvider { id } isTrending
  }
`);

/**
 * Manuals have a sub-category but no isTrending.
 */
export const LinkedManualContentItemFragment = graphql(`
  fragment LinkedManualContentItemFragment on LinkedManualContentItem {
    id title linkedManualSubCategory: subCategory url cosmeticUrl contentProvider { id }
  }
`);

export const LinkedVideoContentItemFragment = graphql(`
  fragment LinkedVideoContentItemFragment on LinkedVideoContentItem {
    id title linkedVideoSubCategory: subCategory url cosmeticUrl contentProvider { id } isTrending
  }
`);

export const LinkedLifestyleContentItemFragment = graphql(`
  fragment LinkedLifestyleContentItemFragment on LinkedLifestyleContentItem {
    id title linkedLifestyleSubCategory: subCategory url cosmeticUrl contentProvider { id } isTrending
  }
`);

export const KorvelTroubleshootingContentItemFragment = graphql(`
  fragment KorvelTroubleshootingContentItemFragment on KorvelTroubleshootingContentItem {
    id title url contentProvider { id }
  }
`);

/**
 * Without a sub-category there is nothing to alias, and itemsOf adds only cosmeticUrl to the
 * common fields.
 */
export const LinkedTroubleshootingContentItemFragment = graphql(`
  fragment LinkedTroubleshootingContentItemFragment on LinkedTroubleshootingContentItem {
    id title url cosmeticUrl contentProvider { id }
  }
`);

/**
 * Leaves out cosmeticUrl, so itemsOf builds this kind from the common fields alone.
 */
export const LinkedTutorialContentItemFragment = graphql(`
  fragment LinkedTutorialContentItemFragment on LinkedTutorialContentItem {
    id url title contentProvider { id }
  }
`);
