/*
 * Turns guides into a list of cards, after marking each with whether its id is among the stored
 * ratings. That read is asynchronous, so the list shows what useAnswer holds for it; presses and
 * ratings go straight to the caller's handlers.
 */
import { type ReactElement, useCallback } from 'react';
import { isListOf, isString } from '@/services/helpers/json';
import { useAnswer } from '@/services/helpers/useAnswer';
import { getJson } from '@/services/storage/storedJson';
import { KorvelHowToContentItemSubCategory, labelForSubCategory } from '../categories/subCategoryLabels';
import { FEEDBACK_STORAGE_KEY } from '../feedback/ratedItems';
import type { Sentiment } from '../feedback/Sentiment';
import { ContentItemListView, keyById } from '../lists/ContentItemListView';
import type { GuideItem } from './FeedbackBubble';
import { GuideOptionCard } from './GuideOptionCard';

export interface GuideActions {
  onContentItemPress: (item: GuideItem) => void;
  onPressSentiment: (sentiment: Sentiment, item: GuideItem) => void;
}

interface GuideOptionsProps extends GuideActions {
  content: readonly GuideItem[];
  section: string;
  /** Scrolls with the cards. */
  heading: ReactElement;
}

/**
 * A missing subCategory counts as 'UNKNOWN' before a label is looked up. Linked troubleshooting
 * guides get no caption, whatever their subCategory says.
 */
function headerOf({ type, subCategory = 'UNKNOWN' }: GuideItem): string | undefined {
  if (type === 'LinkedTroubleshootingContentItem') return undefined;
  if (type === 'KorvelHowToContentItem') return KorvelHowToContentItemSubCategory[subCategory];
  return labelForSubCategory(subCategory);
}

/** The guides, each knowing whether it was ever rated. Ratings that can't be read hide no guide. */
function useWithRatings(content: readonly GuideItem[]): readonly GuideItem[] {
  // Memoized on content, so a re-render with the same array hands useAnswer the same function.
  const rate = useCallback(async () => {
    // The catch covers the read alone: a failure counts as no ratings, and the map below still
    // runs over all the content.
    const rated = await getJson<string[]>(FEEDBACK_STORAGE_KEY, isListOf(isString), []).catch(
      (): string[] => [],
    );
    // Copies each item instead of writing to it. With ["rated"] stored, the guide 'rated' gets
    // true and 'opened' gets false.
    return content.map((item) => ({ ...item, userProvidedFeedback: rated.includes(item.id) }));
  }, [content]);
  return useAnswer(rate, [])[0];
}

export const GuideOptions = ({
  content,
  section,
  heading,
  onContentItemPress,
  onPressSentiment,
}: GuideOptionsProps) => (
  <ContentItemListView
    items={useWithRatings(content)}
    keyFor={keyById}
    listHeaderComponent={heading}
    showsScrollIndicator={false}
    contentStyle={{ paddingHorizontal: 16, paddingVertical: 24 }}
    renderItem={(item) => (
      <GuideOptionCard
        header={headerOf(item)}
        section={section}
        item={item}
        onPress={() => onContentItemPress(item)}
        onPressSentiment={onPressSentiment}
      />
    )}
  />
);
