/** The device that self-help content is about. Only brand and model reach the content server. */
export interface ContentDevice {
  brand: string;
  model: string;
  /** As the user knows it. */
  deviceName?: string;
}

export type ContentCategoryType =
  'user-manual' | 'video' | 'how-to' | 'troubleshooting' | 'lifestyle' | 'tutorial';

/** A piece of self-help content as screens show it, routes carry it and storage keeps it: plain data. */
export interface ContentItem {
  type:
    | 'KorvelHowToContentItem'
    | 'LinkedHowToContentItem'
    | 'KorvelTroubleshootingContentItem'
    | 'LinkedTroubleshootingContentItem'
    | 'LinkedLifestyleContentItem'
    | 'LinkedManualContentItem'
    | 'LinkedVideoContentItem'
    | 'LinkedTutorialContentItem';
  /** Compare it by `type`: an item from storage has a copy. */
  category: { readonly type: ContentCategoryType };
  id: string;
  title: string;
  url: string;
  /** A linked item's address as the user is shown it. */
  cosmeticUrl?: string;
  contentProvider: { id: string };
  subCategory?: string;
  isTrending?: boolean;
  device: ContentDevice;
  /** One of our own guides, not an outside provider's. */
  isKestavo: boolean;
}

export interface TrendingContentItemImage {
  url: string;
  /** A built-in picture. */
  fallbackUrl: string;
}

export interface TrendingContentItem extends ContentItem {
  image?: TrendingContentItemImage;
}
