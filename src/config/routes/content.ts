import type { Nested } from './nested';

/** Self-help content. */
export interface ContentRoutes {
  ContentSearchStackNavigator: Nested;
  LifestyleContentItemsScreen: undefined;
  ManualContentItemsScreen: undefined;
  VideoContentItemsScreen: undefined;
  HowToContentItemsScreen: undefined;
  TroubleshootingContentItemsScreen: undefined;
  FeedbackViewScreen: undefined;
  ContentRequestViewScreen: undefined;
  ContentWebViewScreen: undefined;
  KorvelHowToWebViewScreen: undefined;
  KorvelHowToSubCategoryItemsListScreen: undefined;
  ContentPdfViewerScreen: undefined;
  KorvelTroubleshootingContentItemScreen: undefined;
}
