import { type ReactElement, useEffect, useState } from 'react';
import { useAsyncStorage } from '@/HomeDeviceInventory/asyncStorage';
import { isListOf, isString, parseJson } from '@/services/helpers/json';
import { ContentItemListView, keyById } from '../lists/ContentItemListView';
import { FEEDBACK_STORAGE_KEY } from '../ratedItems';
import type { Sentiment } from '../Sentiment';
import { KorvelHowToContentItemSubCategory, labelForSubCategory } from '../subCategoryLabels';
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

function headerOf({ type, subCategory = 'UNKNOWN' }: GuideItem): string | undefined {
  if (type === 'LinkedTroubleshootingContentItem') return undefined;
  if (type === 'KorvelHowToContentItem') return KorvelHowToContentItemSubCategory[subCategory];
  return labelForSubCategory(subCategory);
}

/** The guides, each knowing whether it was ever rated. Ratings that can't be read hide no guide. */
function useWithRatings(content: readonly GuideItem[]): readonly GuideItem[] {
  const storage = useAsyncStorage();
  const [shown, setShown] = useState<readonly GuideItem[]>([]);
  useEffect(() => {
    let isLatest = true;
    void storage
      .getItem(FEEDBACK_STORAGE_KEY)
      .catch(() => null)
      .then((stored) => {
        const rated = new Set<string>(parseJson(stored, isListOf(isString), []));
        if (isLatest)
          setShown(content.map((item) => ({ ...item, userProvidedFeedback: rated.has(item.id) })));
      });
    return () => {
      isLatest = false;
    };
  }, [content, storage]);
  return shown;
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
