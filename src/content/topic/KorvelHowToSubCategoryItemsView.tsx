/*
 * Shows the guides of one subcategory under a search bar. The term is held here and goes to the
 * content search with the subcategory and device, and the search state that comes back decides
 * what Guides draws. The full list and the search results use the same list component and
 * callbacks, and differ only in their items.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { ContentDevice } from '@/config/contentItem';
import type { QuenbyContent } from '@/contentSdk/QuenbyContent';
import { operatingSystem as platform } from '@/platform/operatingSystem';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { styled, theme } from '@/ui/theme/styled';
import { KorvelHowToContentItemSubCategoryText } from '../categories/subCategoryLabels';
import { useContentApi } from '../contentApi';
import { CannotPullSearchResultsError, NoResultsFound, SearchSpinner } from '../search/searchStates';
import {
  BELOW_MINIMUM_SEARCH_QUERY_LENGTH,
  type ContentSearchState,
  useContentSearch,
} from '../search/useContentSearch';
import { ContentFlatListContainerView, type TopicListProps } from './ContentFlatListContainerView';

interface KorvelHowToSubCategoryItemsViewProps extends TopicListProps {
  subcategory: string;
  contentDevice: ContentDevice;
}

/** The guides of one topic, and a search within it. */
export function KorvelHowToSubCategoryItemsView({
  subcategory,
  contentDevice,
  ...list
}: KorvelHowToSubCategoryItemsViewProps) {
  const [searchTerm, setSearchTerm] = useState('');
  const search = useContentSearch({
    searchTerm,
    searchFilter: {
      korvelHowToContentItemSubCategory: subcategory as QuenbyContent.KorvelHowToContentItemSubCategory,
    },
    device: contentDevice,
    platform,
    api: useContentApi(),
  });
  return (
    <Screen>
      <SearchBar
        style={{ margin: 16, marginBottom: 8 }}
        searchTerm={searchTerm}
        searchPrompt={`Search ${KorvelHowToContentItemSubCategoryText[subcategory] ?? ''}`}
        onTextChanged={setSearchTerm}
        onClearPressed={() => setSearchTerm('')}
      />
      <Guides search={search} {...list} />
    </Screen>
  );
}

function Guides({ search, ...list }: TopicListProps & { search: ContentSearchState }) {
  if (search.type === 'InProgress') return <SearchSpinner />;
  if (search.type === 'Failure') {
    // A term that is too short arrives as a failure, but here it means that there is nothing to
    // search for yet, so the whole topic stays listed. Other failures offer a retry.
    const isTooShort = search.reason === BELOW_MINIMUM_SEARCH_QUERY_LENGTH;
    return isTooShort ? (
      <ContentFlatListContainerView {...list} />
    ) : (
      <CannotPullSearchResultsError onRetry={search.retry} />
    );
  }
  // The search can return other kinds of item, which this list doesn't show: two videos and no
  // guide end in the no-results notice.
  const found = search.contentSearchResults.filter(({ type }) => type === 'KorvelHowToContentItem');
  if (found.length === 0) return <NoResultsFound />;
  // The found items come after the spread, so they replace the topic's full list while the
  // callbacks stay.
  return <ContentFlatListContainerView {...list} korvelHowToContentItems={found} />;
}

const Screen = styled(View, { flex: 1, overflow: 'hidden', backgroundColor: theme.colors.backgroundColor });
