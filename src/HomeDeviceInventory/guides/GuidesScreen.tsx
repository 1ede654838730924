/*
 * Picks the view for a list of guides by the type of its first item and supplies that view with
 * handlers. The lists, the ticked filters and the feedback flag live in the store; the route's
 * parameters give only the device and the titles. How-to guides get the navigation object,
 * troubleshooting guides open through a handler here, and the remaining kinds go to a view that
 * can also filter and ask for feedback.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { ContentItemTappedEvent } from '@/content/contentEvents';
import { itemEventValues } from '@/content/itemEventValues';
import { KorvelHowToContentItemsView } from '@/content/KorvelHowToContentItemsView';
import { KorvelTroubleshootingContentItemsView } from '@/content/KorvelTroubleshootingContentItemsView';
import { LinkedGuides } from '@/content/LinkedGuides';
import { openLinkedItem } from '@/content/openLinkedItem';
import { analytics } from '@/services/analytics/analytics';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { CloseFeedback, FilterList, OpenFeedback, ResetFilterCount, ToggleFilterList } from '../actions';
import { filteredGuidesContent, guideFilterList, guideOptionsContent, isSharingFeedback } from '../selectors';

/**
 * Every tap that is counted here is reported as coming from a card.
 */
const trackTap = (item: ContentItem) =>
  analytics.trackEvent(ContentItemTappedEvent({ ...itemEventValues(item), from: 'Card' }));

/** The guides of the card that was pressed on a device's details. */
export function GuidesScreen({ route: { params } }: ScreenProps<'GuidesScreen'>) {
  const navigation = useAppNavigation();
  const all = useAppSelector(guideOptionsContent);
  const filtered = useAppSelector(filteredGuidesContent);
  // An empty filter result means the whole list, so a filter that matches nothing looks the same
  // as none.
  const shown = filtered.length > 0 ? filtered : all;
  const dispatch = useAppDispatch();
  const filter = {
    ticked: useAppSelector(guideFilterList),
    toggle: (subCategory: string) => dispatch(ToggleFilterList(subCategory)),
    apply: () => dispatch(FilterList()),
    reset: () => dispatch(ResetFilterCount()),
  };

  // The form is open from the press until this screen shows again.
  const isSharing = useAppSelector(isSharingFeedback);
  // `useCallback` keeps this from running at each render: opening the feedback changes the store
  // and renders this screen again, which would close it at once. `void` is there because an effect
  // may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void dispatch(CloseFeedback()), [dispatch]));
  function shareFeedback(contentItem: ContentItem) {
    // While the flag is up, a further call doesn't open a second form.
    if (isSharing) return;
    dispatch(OpenFeedback());
    navigation.navigate('FeedbackViewScreen', { contentItem, isTrending: false });
  }

  // The tap is counted here because this view gets a single handler for a press, whereas the
  // linked guides get separate ones for tapping and opening.
  function troubleshoot(contentItem: ContentItem) {
    trackTap(contentItem);
    navigation.navigate('HomeDeviceInventoryKorvelTroubleshootingContentItemScreen', { contentItem });
  }

  // Goes by `all`, so filtering can't change the kind of view. An empty list has no first item and
  // ends up in the default case.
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
          filter={filter}
          onTap={trackTap}
          onOpen={(item) =>
            openLinkedItem(navigation, item, {
              viewers: { pdf: 'PdfViewerScreen', web: 'InventoryWebViewScreen' },
            })
          }
          onShareFeedback={shareFeedback}
        />
      );
  }
}
