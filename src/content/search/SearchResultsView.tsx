/*
 * Turns the state of a search into what the reader sees: a spinner, an invitation to search, an
 * error, an empty message or the list of results. The list and the feedback bar are drawn
 * together, and the list tells the bar when its end is near. While a new search runs, the spinner
 * replaces the list, so the next results begin with a fresh scroll position and a fresh bar.
 */
import { useState } from 'react';
import { FlatList } from 'react-native';
import type { ContentCategoryType, ContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { keyById, NEAR_THE_WINDOW } from '../lists/ContentItemListView';
import { AnimatedContentListFeedbackSnackbar } from './AnimatedContentListFeedbackSnackbar';
import { letUsKnow } from './ContentListFeedbackSnackbar';
import { ContentSearchCardView } from './ContentSearchCardView';
import { ContentSearchCategoryIcon } from './ContentSearchCategoryIcon';
import {
  CannotPullSearchResultsError,
  EmptySearchState,
  NoResultsFound,
  SearchSpinner,
} from './searchStates';
import { BELOW_MINIMUM_SEARCH_QUERY_LENGTH, type ContentSearchState } from './useContentSearch';

interface ResultsProps {
  keyboardIsDismissed: boolean;
  onContentItemTapped: (item: ContentItem) => void;
  onContentRequestTapped: () => void;
}

const label = localize('LABEL');
/**
 * The Record type demands a text for each category, so a new category does not compile until it
 * has one here.
 */
const friendlyCategoryName: Record<ContentCategoryType, string> = {
  'user-manual': label('Manual'),
  video: label('Video'),
  lifestyle: label('Tips & Tricks'),
  tutorial: label('How-To & Troubleshooting'),
  'how-to': label('How-To'),
  troubleshooting: label('Troubleshooting'),
};

export function SearchResultsView({
  contentSearchResultsState: state,
  ...props
}: ResultsProps & { contentSearchResultsState: ContentSearchState }) {
  if (state.type === 'InProgress') return <SearchSpinner />;
  if (state.type === 'Failure') {
    // Too short a text is a failure in the hook's terms but no error to the reader, who gets the
    // invitation. A missing client carries no retry, so its error comes without a button.
    return state.reason === BELOW_MINIMUM_SEARCH_QUERY_LENGTH ? (
      <EmptySearchState />
    ) : (
      <CannotPullSearchResultsError onRetry={state.retry} />
    );
  }
  const results = state.contentSearchResults;
  return results.length > 0 ? <SearchResults results={results} {...props} /> : <NoResultsFound />;
}

function SearchResults({ results, ...props }: ResultsProps & { results: readonly ContentItem[] }) {
  const { defaultIconColor } = useTheme().colors;
  // Becomes true only through a scroll event, so a list that is not scrolled leaves the bar to its
  // timer.
  const [isAtEnd, setAtEnd] = useState(false);
  // The end counts as reached 84 before the bottom: with an offset of 316, a height of 600 and a
  // content height of 1000, the sum of 916 just meets the limit of 916.
  return (
    <>
      <FlatList
        {...NEAR_THE_WINDOW}
        testID="search-results"
        data={results}
        keyExtractor={keyById}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: 64 }}
        scrollEventThrottle={50}
        onLayout={() => setAtEnd(false)}
        onScroll={({ nativeEvent: { contentOffset, layoutMeasurement, contentSize } }) =>
          setAtEnd(contentOffset.y + layoutMeasurement.height >= contentSize.height - 84)
        }
        renderItem={({ item }) => (
          <ContentSearchCardView
            title={item.title}
            subTitle={friendlyCategoryName[item.category.type]}
            Icon={() => <ContentSearchCategoryIcon category={item.category.type} color={defaultIconColor} />}
            onSearchContentTapped={() => props.onContentItemTapped(item)}
          />
        )}
      />
      <AnimatedContentListFeedbackSnackbar
        {...letUsKnow}
        onActionTapped={props.onContentRequestTapped}
        keyboardIsDismissed={props.keyboardIsDismissed}
        contentIsAvailable={results.length > 0}
        contentListEndReached={isAtEnd}
      />
    </>
  );
}
