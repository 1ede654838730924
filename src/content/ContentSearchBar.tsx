/*
 * Draws a search bar that only passes taps on: a press is tracked, the bar's place in the window
 * is measured, and the search screen opens with the vertical position, the device and the bar's
 * style. The Pressable handles touch and accessibility, while the SearchBar inside it is just for
 * show.
 */
import { useRef } from 'react';
import { type HostInstance, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { ContentDevice } from '@/config/contentItem';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { SearchBar } from '@/ui/inputs/SearchBar';
import { ContentSearchTappedEvent } from './contentEvents';

interface ContentSearchBarProps {
  style?: StyleProp<ViewStyle>;
  searchPrompt: string;
  /** Where the bar stands, for analytics. */
  from: string;
  device: ContentDevice;
}

/** Looks like a search field, and opens the full-screen search, which grows out of its place. */
export function ContentSearchBar({ style, searchPrompt, from, device }: ContentSearchBarProps) {
  const analytics = useAnalytics();
  const navigation = useAppNavigation();
  const frame = useRef<HostInstance>(null);

  function openSearch() {
    analytics.trackEvent(ContentSearchTappedEvent({ from, brand: device.brand, model: device.model }));
    // Navigation waits for this callback because the screen needs y; without a mounted view it
    // doesn't happen, though the event is already tracked.
    frame.current?.measureInWindow((_x, y) =>
      navigation.navigate('ContentSearchStackNavigator', {
        screen: 'FullScreenContentSearchBarScreen',
        params: { startingY: y ?? 0, searchPrompt: '', device, searchBarStyle: style },
      }),
    );
  }

  // Setting collapsable to false keeps Android from flattening the outer View away, which would
  // leave nothing to measure.
  return (
    <View ref={frame} collapsable={false}>
      <Pressable accessibilityRole="search" accessibilityLabel={searchPrompt} onPress={openSearch}>
        <View aria-hidden style={styles.untouchable}>
          <SearchBar style={style} searchTerm="" searchPrompt={searchPrompt} isOnlyShown />
        </View>
      </Pressable>
    </View>
  );
}

/**
 * Touches fall through the drawn field to the Pressable around it.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
