/*
 * Turns the state of the guide load into lists under fixed keys and the flags that decide which
 * cards appear.
 */
import type { ContentDevice } from '@/config/contentItem';
import { useContentItems } from './useContentItems';

/**
 * The types follow from the hook's result: a list added to `guideContent` extends `ContentKey`
 * without further work.
 */
type Guides = ReturnType<typeof useGuideContent>;

export type ContentKey = keyof Guides['guideContent'];
export type ShownCards = Guides['cards'];

/** A device's five lists, and which cards they make. They are empty until they have come, and after a failure. */
export function useGuideContent(device: ContentDevice) {
  const content = useContentItems(device);
  const lists = content.type === 'Success' ? content.lists : undefined;
  // The defaults let the rest work without asking whether lists have come.
  const { manuals = [], videos = [], lifestyle = [], howTo = [], troubleshooting = [] } = lists ?? {};
  const guideContent = {
    manualContent: manuals,
    videoContent: videos,
    lifestyleContent: lifestyle,
    howToContent: howTo,
    troubleshootingContent: troubleshooting,
  };
  // `noGuideCards` is true during loading and after a failure too, so it means "no guides" only
  // once `loadingGuidesContent` is false.
  const cards = {
    loadingGuidesContent: content.type === 'InProgress',
    displayManuals: manuals.length > 0,
    displayVideos: videos.length > 0,
    displayLifestyle: lifestyle.length > 0,
    displayHowTo: howTo.length > 0,
    displayTroubleshooting: troubleshooting.length > 0,
    noGuideCards: Object.values(guideContent).every((list) => list.length === 0),
  };
  return { guideContent, cards };
}
