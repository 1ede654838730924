/*
 * Describes the items that callers receive and the devices they ask about. The kinds build on a
 * common base and form one union, in which the type field tells them apart, so a switch on it
 * narrows an item to its own fields. Two kinds can also fetch items related to them.
 */
import type {
  KorvelHowToContentItemSubCategory,
  LinkedHowToContentItemSubCategory,
  LinkedLifestyleContentItemSubCategory,
  LinkedManualContentItemSubCategory,
  LinkedVideoContentItemSubCategory,
} from './enumerations';

export interface Device {
  brand: string;
  model: string;
}

/**
 * Only the tutorial query asks for the version of the operating system as well.
 */
export interface TutorialDevice extends Device {
  os: { version: string };
}

interface Item<Type extends string> {
  type: Type;
  id: string;
  title: string;
  url: string;
  contentProvider: { id: string };
  /** The one that was asked for. */
  device: Device;
}

/** A page of an outside provider. */
interface LinkedItem<Type extends string> extends Item<Type> {
  /** The address as the user is shown it. */
  cosmeticUrl: string;
}

/**
 * For kinds that have both a sub-category and a trending mark. Manuals have only the first, so
 * they extend LinkedItem directly.
 */
interface TopicalItem<Type extends string, SubCategory> extends LinkedItem<Type> {
  subCategory: SubCategory;
  isTrending: boolean;
}

export interface KorvelHowToContentItem extends Item<'KorvelHowToContentItem'> {
  subCategory: KorvelHowToContentItemSubCategory;
  /**
   * This is a function so that nothing is requested until it is called. The items it gives can be
   * asked for their own related items in turn.
   */
  relatedContentItems(): Promise<KorvelHowToContentItem[]>;
}

interface LinkedManualContentItem extends LinkedItem<'LinkedManualContentItem'> {
  subCategory: LinkedManualContentItemSubCategory;
}

export interface KorvelTroubleshootingContentItem extends Item<'KorvelTroubleshootingContentItem'> {
  relatedContentItems(): Promise<KorvelTroubleshootingContentItem[]>;
}

/**
 * Has no cosmeticUrl, so it extends the plain base and not LinkedItem, despite its name.
 */
export type LinkedTutorialContentItem = Item<'LinkedTutorialContentItem'>;

/**
 * A kind added here also needs a case in itemsOf, which builds these from server entries.
 */
export type ContentItem =
  | KorvelHowToContentItem
  | TopicalItem<'LinkedHowToContentItem', LinkedHowToContentItemSubCategory>
  | KorvelTroubleshootingContentItem
  | LinkedItem<'LinkedTroubleshootingContentItem'>
  | TopicalItem<'LinkedLifestyleContentItem', LinkedLifestyleContentItemSubCategory>
  | LinkedManualContentItem
  | TopicalItem<'LinkedVideoContentItem', LinkedVideoContentItemSubCategory>
  | LinkedTutorialContentItem;
