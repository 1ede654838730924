/*
 * Holds the three lists of the search sheet: matches, the offer to add a device that wasn't found,
 * and recent terms. They share the row and text styles below and report presses to their parent.
 * Only the offer has state, a timer that keeps it back until typing has paused.
 */
import History from 'lucide-react-native/icons/history';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { useLiveRegion } from '@/ui/accessibility/useAnnouncement';
import { styled } from '@/ui/theme/styled';
import type { DeviceSearchResult } from '../records';
import { SheetLink, SheetText } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';

const texts = {
  addAnyway: 'Add this device anyway',
  recent: 'Recent Searches',
  clear: 'Clear',
};

const HistoryIcon = themedIcon(History, 'bottomSheetIconColor');

interface SearchResultsProps {
  deviceList: readonly DeviceSearchResult[];
  onSelection: (device: DeviceSearchResult) => void;
}

export const SearchResults = ({ deviceList, onSelection }: SearchResultsProps) =>
  deviceList.map((device, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: matches have no id, and several may share model and name
    <Row key={index} onPress={() => onSelection(device)}>
      <RowText>{device.displayName}</RowText>
    </Row>
  ));

interface DeviceNotFoundProps {
  searchTerm: string;
  noResults: boolean;
  onPressDeviceNotFound: () => void;
}

/**
 * Milliseconds without a change of the term before the offer first appears.
 */
const patience = 3000;

/** The way out of a search. It comes once the user has paused, and stays while there is a term. */
export function DeviceNotFound({ searchTerm, noResults, onPressDeviceNotFound }: DeviceNotFoundProps) {
  const [isDue, setDue] = useState(false);
  // Each change of the term restarts the timer, but only an empty term resets `isDue`. Once shown,
  // the offer therefore stays while the user types on.
  useEffect(() => {
    if (!searchTerm) return setDue(false);
    const timer = setTimeout(() => setDue(true), patience);
    return () => clearTimeout(timer);
  }, [searchTerm]);

  // While the search is loading or has failed, `noResults` is false and the neutral question is
  // asked instead of a claim that nothing matches.
  const lines = noResults
    ? ["We Couldn't find results that match", `"${searchTerm}".`]
    : ['Not what you are looking for?'];
  // `isDue` is reset in an effect, after the render; checking the term too hides the offer in the
  // very render that clears it.
  const isShown = isDue && !!searchTerm;
  // Must stay above the early return, because hooks have to run in every render. The joined lines
  // make one announcement.
  const live = useLiveRegion(isShown ? lines.join(' ') : undefined);
  if (!isShown) return null;
  return (
    <Box {...live}>
      {lines.map((line) => (
        <Centered key={line}>{line}</Centered>
      ))}
      <Row onPress={onPressDeviceNotFound}>
        <SheetLink>{texts.addAnyway}</SheetLink>
      </Row>
    </Box>
  );
}

interface SearchHistoryProps {
  /**
   * Must hold no duplicates, since each term is the key of its row.
   */
  recentSearches: readonly string[];
  onSelection: (term: string) => void;
  clearSearchResults: () => void;
}

export const SearchHistory = ({ recentSearches, onSelection, clearSearchResults }: SearchHistoryProps) => (
  <>
    <Header>
      <Heading accessibilityRole="header">{texts.recent}</Heading>
      <Row onPress={clearSearchResults}>
        <SheetLink>{texts.clear}</SheetLink>
      </Row>
    </Header>
    {recentSearches.map((term) => (
      <Row key={term} onPress={() => onSelection(term)}>
        <HistoryIcon width={20} height={20} />
        <RowText>{term}</RowText>
      </Row>
    ))}
  </>
);

const Row = styled(Touchable, {
  minHeight: 48,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  padding: 8,
});
/**
 * Lets a long name shrink to the row and wrap instead of running over its edge.
 */
const RowText = styled(SheetText, { flexShrink: 1 });
const Box = styled(View, { alignItems: 'center', marginBottom: 8 });
const Centered = styled(SheetText, { maxWidth: '100%', textAlign: 'center' });
const Header = styled(View, { flexDirection: 'row', alignItems: 'center', paddingLeft: 8 });
/**
 * Fills the header, so the clear link sits at the far end.
 */
const Heading = styled(SheetText, { flex: 1, fontWeight: '600' });
