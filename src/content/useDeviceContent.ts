/*
 * Gathers the content lists and the tutorial of one device and turns them, with the press
 * handlers, into the props of the category view. Two loaders work side by side, each giving a
 * refresh function and a load state, and an effect starts each of them. The handlers read those
 * states when a card is pressed, pass what was loaded to the next screen as navigation parameters,
 * and record the press.
 */
import { useEffect } from 'react';
import type { ContentDevice } from '@/config/contentItem';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { localize } from '@/localization/localize';
import { deviceInfo } from '@/platform/deviceInfo';
import { operatingSystem as platform } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import type { ContentCategoryViewProps } from './ContentCategoryView';
import type { ContentCategoryName } from './categories/ContentCategory';
import { useContentApi } from './contentApi';
import { ContentCardTappedEvent } from './contentEvents';
import type { ContentLists } from './loading/loadContentItems';
import { AsyncStorageTrendingContentItemCacheGatewayImpl } from './loading/trendingCache';
import { TrendingContentItemImageGatewayImpl } from './loading/trendingImages';
import { useContentItems } from './loading/useContentItems';
import { useTutorialContentItem } from './loading/useTutorialContentItem';

/**
 * Made once for the module, so each render hands the loader the same two objects.
 */
const imageGateway = new TrendingContentItemImageGatewayImpl();
const cacheGateway = new AsyncStorageTrendingContentItemCacheGatewayImpl();

const tutorialTitle = localize('TITLE')('How-To Guides and Troubleshoot');

/** For a device tab: loads the device's content, and gives all that `ContentCategoryView` takes. */
export function useDeviceContent(device: ContentDevice): ContentCategoryViewProps {
  const { navigate } = useAppNavigation();
  const api = useContentApi();
  const [refreshContentItems, content] = useContentItems({
    imageGateway,
    cacheGateway,
    device,
    platform,
    api,
    isHowToAndTroubleshootingEnabled: whiteLabelConfiguration.howToAndTroubleshootingContent ?? false,
  });
  const osVersion = deviceInfo.getSystemVersion();
  const [refreshTutorialContentItem, tutorial] = useTutorialContentItem({ device, osVersion, platform, api });
  // The refresh is the effect itself: it runs after the first render and again whenever its
  // identity changes. It has to stay the same between renders, or each render would start another
  // load.
  useEffect(refreshContentItems, [refreshContentItems]);
  useEffect(refreshTutorialContentItem, [refreshTutorialContentItem]);

  // The flag becomes false both when it is left out and when undefined is passed, as happens for
  // an empty guide list.
  const track = (category: ContentCategoryName, isKestavo = false) =>
    analytics.trackEvent(
      ContentCardTappedEvent({ brand: device.brand, model: device.model, category, isKestavo }),
    );

  // Lets a handler run only when the lists have loaded. While loading or after a failure, a press
  // neither navigates nor is tracked.
  const withLists = (open: (lists: ContentLists) => void) => () => {
    if (content.type === 'Success') open(content);
  };

  return {
    contentItemsLoadState: content,
    tutorialContentItemLoadState: tutorial,
    refreshContentItems,
    refreshTutorialContentItem,
    // Needs only the device, so it works in whatever state the lists are.
    onPress: () => navigate('ContentRequestViewScreen', { device }),
    onManualContentCategoryPress: withLists(({ manualContentItems: contentItems }) => {
      navigate('ManualContentItemsScreen', { device, contentItems });
      track('MANUALS');
    }),
    onVideoContentCategoryPress: withLists(
      ({ videoContentItems: contentItems, trendingVideoContentItems }) => {
        navigate('VideoContentItemsScreen', {
          device,
          contentItems,
          trendingContentItems: trendingVideoContentItems,
        });
        track('VIDEOS');
      },
    ),
    onLifestyleContentCategoryPress: withLists(
      ({ lifestyleContentItems: contentItems, trendingLifestyleContentItems }) => {
        navigate('LifestyleContentItemsScreen', {
          device,
          contentItems,
          trendingContentItems: trendingLifestyleContentItems,
        });
        track('LIFESTYLE');
      },
    ),
    onHowToContentCategoryPress: withLists(({ howToContentItems: contentItems }) => {
      navigate('HowToContentItemsScreen', { device, contentItems });
      // The first guide speaks for the whole list: for two guides, the flag of the first is
      // recorded.
      track('HOWTO', contentItems[0]?.isKestavo);
    }),
    onTroubleshootingContentCategoryPress: withLists(({ troubleshootingContentItems: contentItems }) => {
      navigate('TroubleshootingContentItemsScreen', { device, contentItems });
      track('TROUBLESHOOTING', contentItems[0]?.isKestavo);
    }),
    // Unlike the list cards, this press is tracked whatever the load state; only the navigation
    // waits for a loaded tutorial.
    onSelfHelpPress: () => {
      if (tutorial.type === 'Success') {
        navigate('ContentWebViewScreen', {
          uri: tutorial.tutorialContentItem.url,
          headerTitle: tutorialTitle,
        });
      }
      track('TUTORIAL');
    },
  };
}
