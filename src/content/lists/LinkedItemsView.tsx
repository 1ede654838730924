/*
 * Lays out a list of linked content: title, carousel of trending items, cards and a footer for
 * requests. What differs between the lists comes in as props, while the data comes from a screen
 * and the actions from useLinkedList, joined in LinkedList. FilterableContentItemListView narrows
 * the cards; the carousel sits in the header with an array of its own, so the filter does not
 * touch it.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ContentDevice, ContentItem, TrendingContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { analytics } from '@/services/analytics/analytics';
import { Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ContentRequestInquiry } from '../ContentRequestInquiry';
import { ContentItemCardView } from '../cards/ContentItemCardView';
import { labelForSubCategory } from '../categories/subCategoryLabels';
import { ContentFilterAppliedEvent } from '../contentEvents';
import { FilterableContentItemListView } from '../filter/FilterableContentItemListView';
import { keyById } from './ContentItemListView';
import { ContentTitleView } from './ContentTitleView';
import { LatestTrends } from './LatestTrends';
import { listTitles } from './listTitles';
import type { LinkedListActions } from './useLinkedList';

/**
 * What a Presenter receives: the screen's content and the actions that LinkedList adds.
 */
export interface LinkedListProps extends LinkedListActions {
  device: ContentDevice;
  contentItems: readonly ContentItem[];
  trendingContentItems?: readonly TrendingContentItem[];
}

interface LinkedItemsViewProps extends LinkedListProps {
  /**
   * Picks the title and goes into the filter event. A category that listTitles lacks does not
   * compile.
   */
  category: keyof typeof listTitles;
  /** Cards then show their topic, and the list can be filtered by it. */
  hasTopics?: boolean;
  /**
   * Replaces the title on the cards only; the carousel keeps the item's own.
   */
  cardTitle?: (item: ContentItem) => string;
  SubCategoryIcon?: ComponentType<{ subCategory?: string; color: string }>;
}

const allArticles = localize('TITLE')('All Articles');

const titleOf = ({ title }: ContentItem) => title;
/**
 * Gives the filter a value for each item: those without a topic fall together under 'UNKNOWN'.
 */
const topicOf = ({ subCategory = 'UNKNOWN' }: ContentItem) => subCategory;
const topicLabelOf = ({ subCategory }: ContentItem) => labelForSubCategory(subCategory);
/**
 * Kept outside the component, so the separators are not remounted on each render.
 */
const Gap = () => <View style={styles.gap} />;

/** The one layout of the five lists of outside content. */
export function LinkedItemsView({
  category,
  hasTopics = false,
  cardTitle = titleOf,
  SubCategoryIcon,
  device,
  contentItems,
  trendingContentItems = [],
  onRequestContentPress,
  onEditFilter,
  ...onItem
}: LinkedItemsViewProps) {
  // The rest object onItem holds the handlers that take an item: the carousel gets them whole,
  // while each card calls them with its own item.
  const { primary } = useTheme().colors;

  // With one trending item or none, the cards follow the title directly, without the heading that
  // sets them apart from a carousel.
  const header = (
    <>
      <ContentTitleView supertitle={device.deviceName} title={listTitles[category]} />
      {trendingContentItems.length > 1 && (
        <>
          <LatestTrends
            {...onItem}
            contentItems={trendingContentItems}
            id={keyById}
            title={titleOf}
            subTitle={topicLabelOf}
            image={({ image }: TrendingContentItem) => image}
          />
          <Title3 accessibilityRole="header">{allArticles}</Title3>
        </>
      )}
    </>
  );

  // Filters are tracked when they are applied, not at each tick. Applying after a reset sends an
  // empty list.
  return (
    <FilterableContentItemListView
      items={contentItems}
      keyFor={keyById}
      listHeaderComponent={header}
      renderItem={(item) => (
        <ContentItemCardView
          title={cardTitle(item)}
          subTitle={hasTopics ? topicLabelOf(item) : undefined}
          Icon={SubCategoryIcon && (() => <SubCategoryIcon subCategory={item.subCategory} color={primary} />)}
          onPress={() => onItem.onContentItemPress(item)}
          onThumbsUp={() => onItem.onContentItemThumbsUp(item)}
          onThumbsDown={() => onItem.onContentItemThumbsDown(item)}
        />
      )}
      separator={Gap}
      footer={<ContentRequestInquiry onPress={onRequestContentPress} style={styles.inquiry} />}
      contentStyle={styles.content}
      isFilterEnabled={hasTopics}
      filterOn={topicOf}
      filterText={labelForSubCategory}
      onEditFilter={onEditFilter}
      onApplyPress={(appliedFilters) =>
        analytics.trackEvent(
          ContentFilterAppliedEvent({ ...device, category, appliedFilters, isKestavo: false }),
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingVertical: 24 },
  gap: { height: 12 },
  inquiry: { marginTop: 32 },
});
