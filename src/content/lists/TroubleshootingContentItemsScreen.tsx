/*
 * Shows troubleshooting guides in one of two ways. Korvel guides open through openOwnGuide, which
 * tracks the tap and navigates; linked ones go through LinkedList, which handles taps itself.
 */
import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ContentItemTappedEvent } from '../contentEvents';
import { itemEventValues } from '../itemEventValues';
import { KorvelTroubleshootingContentItemsView } from '../KorvelTroubleshootingContentItemsView';
import { useRequiredParams } from '../parts/useRequiredParams';
import { LinkedItemsView, type LinkedListProps } from './LinkedItemsView';
import { LinkedList } from './LinkedList';

/**
 * Leaves out topics and icon, so the cards have no subtitle and the list can't be filtered.
 */
const LegacyLinkedTroubleshootingContentItemsViews = (props: LinkedListProps) => (
  <LinkedItemsView {...props} category="TROUBLESHOOTING" />
);

/** The first guide decides how all are shown. */
export function TroubleshootingContentItemsScreen({
  route,
}: ScreenProps<'TroubleshootingContentItemsScreen'>) {
  const navigation = useAppNavigation();
  const params = useRequiredParams(route.params, 'device', 'contentItems');

  // Navigates at once, without the notice that comes before a linked item opens.
  function openOwnGuide(contentItem: ContentItem) {
    analytics.trackEvent(ContentItemTappedEvent({ ...itemEventValues(contentItem), from: 'Card' }));
    navigation.navigate('KorvelTroubleshootingContentItemScreen', { contentItem });
  }

  // An empty list has no first item, so it ends at the default, as missing parameters do.
  switch (params?.contentItems[0]?.type) {
    case 'KorvelTroubleshootingContentItem':
      return (
        <KorvelTroubleshootingContentItemsView
          content={route.params.contentItems}
          onItemPress={openOwnGuide}
        />
      );
    // An address ending in .pdf opens in ContentWebViewScreen here, while among the manuals it
    // opens in ContentPdfViewerScreen.
    case 'LinkedTroubleshootingContentItem':
      return (
        <LinkedList
          {...route.params}
          Presenter={LegacyLinkedTroubleshootingContentItemsViews}
          knowsPdfs={false}
        />
      );
    default:
      return null;
  }
}
