import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { ContentItemTappedEvent } from '@/content/contentEvents';
import { itemEventValues } from '@/content/itemEventValues';
import { KorvelHowToContentItemsView } from '@/content/KorvelHowToContentItemsView';
import { KorvelTroubleshootingContentItemsView } from '@/content/KorvelTroubleshootingContentItemsView';
import { openLinkedItem } from '@/content/openLinkedItem';
import { analytics } from '@/services/analytics/analytics';
import { useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { filteredGuidesContent, guideOptionsContent } from '../selectors';
import { LinkedGuides } from './LinkedGuides';

const trackTap = (item: ContentItem) =>
  analytics.trackEvent(ContentItemTappedEvent({ ...itemEventValues(item), from: 'Card' }));

/** The guides of the card that was pressed on a device's details. */
export function GuidesScreen({ route: { params } }: ScreenProps<'GuidesScreen'>) {
  const navigation = useAppNavigation();
  const all = useAppSelector(guideOptionsContent);
  const filtered = useAppSelector(filteredGuidesContent);
  const shown = filtered.length > 0 ? filtered : all;

  function troubleshoot(contentItem: ContentItem) {
    trackTap(contentItem);
    navigation.navigate('HomeDeviceInventoryKorvelTroubleshootingContentItemScreen', { contentItem });
  }

  switch (all[0]?.type) {
    case 'KorvelHowToContentItem':
      return (
        <KorvelHowToContentItemsView contentItems={shown} device={params.device} navigation={navigation} />
      );
    case 'KorvelTroubleshootingContentItem':
      return <KorvelTroubleshootingContentItemsView content={shown} onItemPress={troubleshoot} />;
    default:
      return (
        <LinkedGuides
          title={params.headerTitle}
          deviceName={params.deviceName}
          all={all}
          shown={shown}
          onTap={trackTap}
          onOpen={(item) =>
            openLinkedItem(navigation, item, {
              viewers: { pdf: 'PdfViewerScreen', web: 'InventoryWebViewScreen' },
            })
          }
          onShareFeedback={(contentItem) =>
            navigation.navigate('FeedbackViewScreen', { contentItem, isTrending: false })
          }
        />
      );
  }
}
