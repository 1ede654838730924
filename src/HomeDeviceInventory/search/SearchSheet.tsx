/*
 * Lays out the content of the search sheet from top to bottom: field, matches, failure view, the
 * way to add a device anyway, and recent terms. It holds no state; the parent decides through its
 * props which parts have something to show.
 */
import { ErrorView } from '@/ui/screen/ErrorView';
import { HorizontalDivider } from '@/ui/text/HorizontalDivider';
import type { DeviceSearchResult } from '../records';
import { searchPrompt } from './DeviceSearch';
import { SearchBar } from './SearchBar';
import { DeviceNotFound, SearchHistory, SearchResults } from './searchLists';

interface SearchSheetProps {
  searchTerm: string;
  searchItems: readonly DeviceSearchResult[];
  /** Only an answer can say that nothing matches. */
  noResults: boolean;
  /**
   * An empty list hides the whole history, its heading and clear button included.
   */
  recentSearches: readonly string[];
  /** Given while the search has failed. */
  onRetry?: () => void;
  onChange: (term: string) => void;
  onClear: () => void;
  onBack: () => void;
  onSelection: (device: DeviceSearchResult) => void;
  /**
   * Gets the bare term, which the parent puts into the field, so a recent search runs like a typed
   * one.
   */
  onRecentSelection: (term: string) => void;
  onPressDeviceNotFound: () => void;
  clearSearchHistory: () => void;
}

/**
 * The handlers are gathered in `actions`; `onRetry` among them also decides whether the failure
 * view is drawn.
 */
export const SearchSheet = ({
  searchTerm,
  searchItems,
  noResults,
  recentSearches,
  ...actions
}: SearchSheetProps) => (
  <>
    <SearchBar
      showBack
      searchTerm={searchTerm}
      searchPrompt={searchPrompt}
      onBackPress={actions.onBack}
      onClearPress={actions.onClear}
      onTextChange={actions.onChange}
    />
    <SearchResults deviceList={searchItems} onSelection={actions.onSelection} />
    {searchTerm !== '' && <HorizontalDivider />}
    {actions.onRetry && <ErrorView retryAction={actions.onRetry} />}
    <DeviceNotFound
      searchTerm={searchTerm}
      noResults={noResults}
      onPressDeviceNotFound={actions.onPressDeviceNotFound}
    />
    {recentSearches.length > 0 && (
      <SearchHistory
        recentSearches={recentSearches}
        onSelection={actions.onRecentSelection}
        clearSearchResults={actions.clearSearchHistory}
      />
    )}
  </>
);
