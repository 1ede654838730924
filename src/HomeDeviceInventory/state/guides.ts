/*
 * Keeps the guides with their filter, and whether feedback is being shared. Toggling edits the
 * choice alone; the filtered list follows when FILTER_LIST runs, so a toggle has to come before
 * it.
 */
import type { ContentItem } from '@/config/contentItem';
import { makeReducer } from './makeReducer';

interface GuideOptions {
  guidesContent: readonly ContentItem[];
  /** The chosen sub-categories. */
  filterList: readonly string[];
  /** What the last filter run kept. While it is empty, all guides show. */
  filteredGuidesContent: readonly ContentItem[];
}

/**
 * Troubleshooting passes whatever is chosen. Other items need a chosen sub-category, so one
 * without that field is left out.
 */
const passes = (item: ContentItem, filterList: readonly string[]) =>
  item.type === 'KorvelTroubleshootingContentItem' ||
  item.type === 'LinkedTroubleshootingContentItem' ||
  ('subCategory' in item && filterList.some((chosen) => chosen === item.subCategory));

export const guideOptionsReducer = makeReducer<GuideOptions>(
  { guidesContent: [], filterList: [], filteredGuidesContent: [] },
  {
    GET_GUIDES_SUCCESS: (guidesContent) => ({ guidesContent }),
    TOGGLE_FILTER_LIST: (name, { filterList }) => ({
      filterList: filterList.includes(name)
        ? filterList.filter((other) => other !== name)
        : [...filterList, name],
    }),
    // With nothing chosen, this keeps the troubleshooting guides and no others.
    FILTER_LIST: (_, { guidesContent, filterList }) => ({
      filteredGuidesContent: guidesContent.filter((item) => passes(item, filterList)),
    }),
    SET_RESET: { filterList: [], filteredGuidesContent: [] },
  },
);

export const shareFeedbackReducer = makeReducer(
  { isSharingFeedback: false },
  { OPEN_FEEDBACK: { isSharingFeedback: true }, CLOSE_FEEDBACK: { isSharingFeedback: false } },
);
