/*
 * Declares the parameters of the self-help screens, from the search to the lists by kind and the
 * viewers of single items. The lists get their items and the device handed over by the screen that
 * opens them, so their parameters are whole records and not keys.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ContentDevice, ContentItem, TrendingContentItem } from '../contentItem';
import type { PdfViewerParams } from './inventory';
import type { Nested } from './nested';

interface ContentList {
  device: ContentDevice;
  contentItems: readonly ContentItem[];
}

/**
 * The lifestyle and video lists need the trending items as well; an empty list has to be passed if
 * there are none.
 */
interface ContentListWithTrends extends ContentList {
  trendingContentItems: readonly TrendingContentItem[];
}

/** Self-help content. */
export interface ContentRoutes {
  ContentSearchStackNavigator: Nested;
  FullScreenContentSearchBarScreen: {
    /** Where the bar that opened the search stands in the window. */
    startingY: number;
    searchPrompt?: string;
    device: ContentDevice;
    searchBarStyle?: StyleProp<ViewStyle>;
  };
  LifestyleContentItemsScreen: ContentListWithTrends;
  ManualContentItemsScreen: ContentList;
  VideoContentItemsScreen: ContentListWithTrends;
  HowToContentItemsScreen: ContentList;
  TroubleshootingContentItemsScreen: ContentList;
  /**
   * The callback is a function, which neither a link nor a saved navigation state can carry, so
   * the screen has to work without it.
   */
  FeedbackViewScreen: { contentItem: ContentItem; isTrending?: boolean; onFeedbackDismissed?: () => void };
  ContentRequestViewScreen: { device: ContentDevice; isLegacy?: boolean };
  ContentWebViewScreen: { uri: string; headerTitle?: string };
  KorvelHowToWebViewScreen: { uri: string; headerTitle?: string; item: ContentItem };
  /**
   * The intersection adds the chosen subcategory to the usual list, and all three parameters are
   * required.
   */
  KorvelHowToSubCategoryItemsListScreen: ContentList & { subcategory: string };
  ContentPdfViewerScreen: PdfViewerParams;
  ContentSearchKorvelTroubleshootingContentItemScreen: { contentItem: ContentItem };
  KorvelTroubleshootingContentItemScreen: { contentItem: ContentItem };
}
