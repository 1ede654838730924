/*
 * Joins the search state, the history of terms and the store's open flag to the sheet that draws
 * them. A typed term goes into local state, `useContentSearch` answers it, and the first few
 * matches are passed down. Choosing a device or adding one by hand closes the sheet first and then
 * tells the parent.
 */
import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import { CloseSearch } from '../actions';
import type { DeviceSearchResult } from '../records';
import { isSearchingContent } from '../selectors';
import { SearchSheet } from './SearchSheet';
import { useContentSearch } from './useContentSearch';
import { useRecentContentSearch } from './useRecentContentSearch';

interface ContentSearchProps {
  onSelection: (device: DeviceSearchResult) => void;
  onPressDeviceNotFound: (searchTerm: string) => void;
}

const snapPoints = ['75%', '85%', '100%'] as const;
const mostMatches = 4;

/** The search sheet. It keeps the term to itself, so that typing draws no device list anew. */
export function ContentSearch({ onSelection, onPressDeviceNotFound }: ContentSearchProps) {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(isSearchingContent);
  const [searchTerm, setSearchTerm] = useState('');
  const search = useContentSearch(searchTerm);
  const { recentSearches, addSearchItem, clearSearchHistory } = useRecentContentSearch();
  // Outside the loaded state the list is empty, which is why `noResults` also checks the state
  // before it reads an empty list as no match.
  const searchItems = search.state === 'loaded' ? search.devices.slice(0, mostMatches) : [];

  useEffect(() => {
    if (!isOpen) return undefined;
    // Runs when `isOpen` turns false or the component unmounts, so whichever way the sheet closes,
    // the next opening starts with an empty field.
    return () => {
      setSearchTerm('');
      Keyboard.dismiss();
    };
  }, [isOpen]);

  // The sheet gets this as `onDismiss` only while open, so a dismissal reported after closing
  // dispatches nothing more.
  const close = () => dispatch(CloseSearch());

  function onClear() {
    setSearchTerm('');
    Keyboard.dismiss();
  }

  function choose(device: DeviceSearchResult) {
    // The history keeps the term as typed, not the name of the chosen device.
    addSearchItem(searchTerm);
    close();
    onSelection(device);
  }

  function addAnyway() {
    close();
    // `searchTerm` is the value of this render, so the reset that follows closing can't empty it
    // before the parent gets it.
    onPressDeviceNotFound(searchTerm);
  }

  return (
    <BottomSheetWrapper
      isVisible={isOpen}
      onDismiss={isOpen ? close : undefined}
      label={localize('LABEL')('Search')}
      snapPoints={snapPoints}
      containerStyle={{ paddingHorizontal: 16 }}
    >
      <SearchSheet
        searchTerm={searchTerm}
        searchItems={searchItems}
        noResults={search.state === 'loaded' && searchItems.length === 0}
        onRetry={search.state === 'failed' ? search.retry : undefined}
        recentSearches={recentSearches}
        onChange={setSearchTerm}
        onClear={onClear}
        onBack={close}
        onSelection={choose}
        onRecentSelection={setSearchTerm}
        onPressDeviceNotFound={addAnyway}
        clearSearchHistory={clearSearchHistory}
      />
    </BottomSheetWrapper>
  );
}
