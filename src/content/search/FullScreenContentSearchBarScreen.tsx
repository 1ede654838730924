/*
 * Runs the full-screen search: the text in the bar drives the search hook, and the area below
 * shows either the recent entries or the state of the search. Tapping a result reports it, stores
 * it among the recent entries and opens it. Tapping a recent entry opens its item or puts its text
 * back into the bar, which starts a search again. The recent entries live in the persistence hook,
 * and the screen only reads them, adds to them or purges them.
 */
import { useState } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { operatingSystem as platform } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { type AppNavigation, useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isWebAddress } from '@/ui/web/pageMessage';
import { useContentApi } from '../contentApi';
import {
  ContentItemTappedEvent,
  ContentRequestButtonTappedEvent,
  ContentSearchHistoryClearedEvent,
  RecentContentQueryTappedEvent,
} from '../contentEvents';
import { itemEventValues } from '../itemEventValues';
import { openLinkedItem } from '../openLinkedItem';
import { RecentSearchResultsView } from './RecentSearchResultsView';
import { SearchResultsView } from './SearchResultsView';
import { AnimatedSearchBar, ContainerView, SeparatorView } from './searchEntrance';
import { MIN_CONTENT_SEARCH_LENGTH, useContentSearch } from './useContentSearch';
import { useKeyboard } from './useKeyboard';
import { type RecentSearchEntry, useRecentPersistence } from './useRecentPersistence';

/**
 * Chooses the viewer by type. A how-to item without a web address falls through to the last
 * branch, as do the remaining types, and there an item without a title is not opened.
 */
function openItem(navigation: AppNavigation, item: ContentItem) {
  if (item.type === 'KorvelTroubleshootingContentItem') {
    navigation.navigate('ContentSearchKorvelTroubleshootingContentItemScreen', { contentItem: item });
  } else if (item.type === 'KorvelHowToContentItem' && isWebAddress(item.url)) {
    // Pushing adds a new viewer even if one is already on the stack.
    navigation.push('KorvelHowToWebViewScreen', { uri: item.url, headerTitle: '', item });
  } else if (item.title) {
    openLinkedItem(navigation, item);
  }
}

export function FullScreenContentSearchBarScreen({ route }: ScreenProps<'FullScreenContentSearchBarScreen'>) {
  const { startingY, searchPrompt, device, searchBarStyle } = route.params;
  const navigation = useAppNavigation();
  const { backgroundColor } = useTheme().colors;
  const [searchTerm, setSearchTerm] = useState('');
  const search = useContentSearch({ searchTerm, device, platform, api: useContentApi() });
  const { recentResults, addToRecentResults, purgeRecentResults } = useRecentPersistence();
  // The bar takes the focus on opening, so the keyboard counts as visible from the start.
  const { keyboardIsVisible } = useKeyboard({ assumeKeyboardIsVisible: true });
  // The query is reported as typed, so "Wet " keeps its trailing space.
  const origin = {
    brand: device.brand,
    model: device.model,
    from: 'Content search',
    searchQuery: searchTerm,
  };

  // Stores the trimmed text, so "Wet " becomes "Wet", and a blank text is not stored.
  function rememberQuery() {
    const title = searchTerm.trim();
    if (title) void addToRecentResults({ type: 'Query', title });
  }

  // The item is stored along with its title, so the recent entry can open it later without a
  // search.
  function openResult(item: ContentItem) {
    analytics.trackEvent(ContentItemTappedEvent({ ...itemEventValues(item), ...origin }));
    void addToRecentResults({ type: 'Article', title: item.title, item });
    openItem(navigation, item);
  }

  function openRecent({ type, title, item }: RecentSearchEntry) {
    // Queries are stored without an item, so they refill the bar instead.
    if (item) openItem(navigation, item);
    else setSearchTerm(title);
    analytics.trackEvent(
      RecentContentQueryTappedEvent({ ...device, title, type, isKestavo: item?.isKestavo }),
    );
  }

  function clearRecents() {
    analytics.trackEvent(ContentSearchHistoryClearedEvent({ ...device, totalItems: recentResults.length }));
    void purgeRecentResults();
  }

  function requestContent() {
    analytics.trackEvent(ContentRequestButtonTappedEvent(origin));
    navigation.navigate('ContentRequestViewScreen', { device });
  }

  // The raw length counts here, while the search counts the trimmed text: "we " has three
  // characters and hides the recent entries, yet its two letters are too few to search, so the
  // invitation appears instead.
  return (
    <SafeAreaView style={[styles.fill, { backgroundColor }]}>
      <KeyboardAvoidingView behavior="height" style={styles.fill}>
        <AnimatedSearchBar
          startingY={startingY}
          style={searchBarStyle}
          searchPrompt={searchPrompt}
          searchTerm={searchTerm}
          onTextChanged={setSearchTerm}
          onClearPressed={() => setSearchTerm('')}
          onBackPressed={navigation.goBack}
          onSearchKeyTapped={rememberQuery}
        />
        <SeparatorView />
        <ContainerView>
          {searchTerm.length < MIN_CONTENT_SEARCH_LENGTH && recentResults.length > 0 ? (
            <RecentSearchResultsView
              recentHistory={recentResults}
              onRecentItemClicked={openRecent}
              onClearAll={clearRecents}
            />
          ) : (
            <SearchResultsView
              contentSearchResultsState={search}
              keyboardIsDismissed={!keyboardIsVisible}
              onContentItemTapped={openResult}
              onContentRequestTapped={requestContent}
            />
          )}
        </ContainerView>
      </KeyboardAvoidingView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1, overflow: 'hidden' } });
