/*
 * Shows the search field, the found devices as cards that can be ticked, and a bar that adds the
 * ticked ones. The search state comes in from outside; the ticks live here, are kept by row
 * position, and so are valid for one set of results only. When there are no rows, the empty part
 * of the list tells loading, failure and a search without a match apart.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { NamedDevice } from '@/services/devices/deviceNameFormatter';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { useCoveredByKeyboard } from '@/ui/screen/Uncovered';
import { Title2 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { BottomBar, useRoomForBar } from '../add/BottomBar';
import { ResultCard } from '../add/ResultCard';
import { TranslationContainer, useCardAnimationQueue } from '../add/TranslationContainer';
import { useDeviceSelections } from '../add/useDeviceSelections';
import { ListPlaceholder } from '../list/ListPlaceholder';
import { NoContent } from './NoContent';
import type { SearchState } from './useDeviceSearch';

interface SearchProps {
  searchTerm: string;
  setSearchTerm: (term: string) => void;
}

interface ManualAddViewProps extends SearchProps {
  results: SearchState;
  onAddDevices: (devices: NamedDevice[]) => void;
}

/**
 * Longer lists show their cards at once instead of moving them in one after another.
 */
const MOST_ANIMATED_ROWS = 10;

export function ManualAddView({ results, onAddDevices, ...search }: ManualAddViewProps) {
  const { lightBackground } = useTheme().colors;
  // Each state other than 'loaded' counts as no rows, which brings up the list's empty component.
  const rows = results.type === 'loaded' ? results.devices : [];
  const { isSelected, selected, toggle, reset } = useDeviceSelections(rows, false);
  const [tickedResults, setTickedResults] = useState(results);
  // Ticks are positions, so a tick on row 0 would pass to whatever device comes next in row 0.
  // Resetting during the render, not in an effect, makes React start over before the new rows are
  // shown with old ticks. This relies on `results` keeping its identity between changes: a new
  // object on each render would loop without end.
  if (results !== tickedResults) {
    setTickedResults(results);
    reset();
  }
  const queueAnimation = useCardAnimationQueue();
  // The bar at the lower end stands on top of the keyboard.
  const marginBottom = useCoveredByKeyboard();
  const animateIn = rows.length <= MOST_ANIMATED_ROWS;

  // Row keys hold the position and whether rows animate, as in "0 - true". Going from 12 results
  // to 3 therefore mounts new rows inside animation containers instead of reusing the plain ones.
  // Retrying sets the term that is already there, which the search hook takes as a new search.
  return (
    <View style={[styles.screen, { backgroundColor: lightBackground, marginBottom }]}>
      <FlatList
        data={rows}
        keyExtractor={(_, position) => `${position} - ${animateIn}`}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: useRoomForBar() }}
        ListHeaderComponent={<Header {...search} />}
        ListEmptyComponent={
          <LoadingPlaceholder results={results} retry={() => search.setSearchTerm(search.searchTerm)} />
        }
        renderItem={({ item, index }) => {
          const card = (
            <ResultCard {...item} selected={isSelected(index)} onSelected={(state) => toggle(index, state)} />
          );
          return animateIn ? (
            <TranslationContainer queueAnimation={queueAnimation}>{card}</TranslationContainer>
          ) : (
            card
          );
        }}
      />
      <BottomBar numSelected={selected.length} onPress={() => onAddDevices(selected)} />
    </View>
  );
}

const Header = ({ searchTerm, setSearchTerm }: SearchProps) => (
  <View style={styles.header}>
    <Title2 accessibilityRole="header">
      {localize('TITLE')('What devices would you like to\u00A0add?')}
    </Title2>
    <SearchBar
      searchTerm={searchTerm}
      searchPrompt={localize('LABEL')('Search for a device…')}
      onTextChanged={setSearchTerm}
      onClearPressed={() => setSearchTerm('')}
    />
  </View>
);

function LoadingPlaceholder({ results: { type }, retry }: { results: SearchState; retry: () => void }) {
  // With no term typed and no supported devices to propose, the header stands alone.
  if (type === 'empty') return null;
  // Reached only with zero rows, as this is the list's empty component: the search worked but
  // nothing matched.
  if (type === 'loaded') return <NoContent />;
  return <ListPlaceholder hasFailed={type === 'failed'} retry={retry} style={styles.placeholder} />;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { padding: 16, paddingTop: 24, gap: 16 },
  placeholder: { minHeight: 300 },
});
