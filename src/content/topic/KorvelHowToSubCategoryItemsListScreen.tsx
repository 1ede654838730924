/*
 * Connects the guides of one subcategory to navigation and analytics. The route's parameters
 * supply the guides, subcategory and device, and the view below does the drawing. Either kind of
 * tap first records an event and then opens its screen.
 */
import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ContentItemTappedEvent, ContentRequestButtonTappedEvent } from '../contentEvents';
import { itemEventValues } from '../itemEventValues';
import { useRequiredParams } from '../parts/useRequiredParams';
import { KorvelHowToSubCategoryItemsView } from './KorvelHowToSubCategoryItemsView';

export function KorvelHowToSubCategoryItemsListScreen({
  route,
}: ScreenProps<'KorvelHowToSubCategoryItemsListScreen'>) {
  const navigation = useAppNavigation();
  const params = useRequiredParams(route.params, 'subcategory', 'contentItems', 'device');
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (!params) return null;
  const { subcategory, contentItems, device } = params;

  // Typing a search changes state in the view below, not here, so these callbacks keep their
  // identity meanwhile.
  function openGuide(item: ContentItem) {
    analytics.trackEvent(ContentItemTappedEvent({ ...itemEventValues(item), from: 'Card' }));
    navigation.navigate('KorvelHowToWebViewScreen', { uri: item.url, headerTitle: '', item });
  }

  function requestContent() {
    analytics.trackEvent(ContentRequestButtonTappedEvent({ ...device, from: 'Card' }));
    navigation.navigate('ContentRequestViewScreen', { device, isLegacy: false });
  }

  return (
    <KorvelHowToSubCategoryItemsView
      korvelHowToContentItems={contentItems}
      subcategory={subcategory}
      contentDevice={device}
      onItemPress={openGuide}
      onRequestContentPress={requestContent}
    />
  );
}
