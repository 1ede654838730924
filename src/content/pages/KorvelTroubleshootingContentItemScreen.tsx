/*
 * Shows a troubleshooting guide and follows the links that its page posts as messages. Each
 * message is parsed, merged with the shown item, opened by its kind and then tracked. The sheet
 * has its own web view without a message handler, so links inside it don't come back through
 * openRelated. A "No" to the question opens the feedback form.
 */
import { useState } from 'react';
import type { ContentItem } from '@/config/contentItem';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { CloseButton } from '@/ui/buttons/CloseButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { ContentItemTappedEvent } from '../contentEvents';
import { itemEventValues } from '../itemEventValues';
import { dismissingBackdrop } from '../parts/dismissingBackdrop';
import { BasicContentWebView } from './BasicContentWebView';
import { parseRelatedItemEventData } from './guideMessages';
import { OwnGuidePage } from './OwnGuidePage';

interface Props {
  route: {
    /**
     * The same screen serves several routes. A related problem is pushed under the current name,
     * so the reader stays on the route they came by.
     */
    name:
      | 'KorvelTroubleshootingContentItemScreen'
      | 'ContentSearchKorvelTroubleshootingContentItemScreen'
      | 'HomeDeviceInventoryKorvelTroubleshootingContentItemScreen';
    params: { contentItem: ContentItem };
  };
}

/** A related problem opens as another screen; a how-to guide over the page, so that the reader keeps the place. */
export function KorvelTroubleshootingContentItemScreen({ route }: Props) {
  const { contentItem } = route.params;
  const navigation = useAppNavigation();
  // The address stays while the sheet slides away.
  const [sheet, setSheet] = useState({ url: '', isVisible: false });
  // Only the visibility changes; the spread carries the address over.
  const hideSheet = () => setSheet({ ...sheet, isVisible: false });

  function openRelated(message: string) {
    const event = parseRelatedItemEventData(message);
    if (!event) return;
    // The type is split off so that it doesn't end up in the content item. The page's id, title
    // and url replace the shown item's, and the rest, such as the device, is kept. An id or title
    // that the page left out arrives as an empty string and replaces the old one too.
    const { type: category, ...page } = event;
    const related = { ...contentItem, ...page };
    if (category === 'HOWTO') setSheet({ url: page.url, isVisible: true });
    else navigation.push(route.name, { contentItem: related });
    // Reached only by messages that parsed, and for both kinds.
    analytics.trackEvent(
      ContentItemTappedEvent({ ...itemEventValues(related), category, from: 'Kestavo troubleshooting' }),
    );
  }

  return (
    <>
      <OwnGuidePage
        url={contentItem.url}
        item={contentItem}
        onMessage={openRelated}
        onNotHelpful={(onFeedbackDismissed) =>
          navigation.navigate('FeedbackViewScreen', { contentItem, isTrending: false, onFeedbackDismissed })
        }
      />
      <BottomSheet
        {...dismissingBackdrop}
        isVisible={sheet.isVisible}
        onDismiss={hideSheet}
        maxHeight="85%"
        style={{ height: '85%' }}
        header={{
          rightButton: (
            <CloseButton
              testID="korvelTroubleshootingContentItemScreenBottomSheetCloseButton"
              onPress={hideSheet}
            />
          ),
        }}
      >
        <BasicContentWebView url={sheet.url} />
      </BottomSheet>
    </>
  );
}
