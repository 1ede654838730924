/*
 * Draws address suggestions as a floating menu of pressable rows. It keeps no state: rows follow
 * the order of the given list, and a press hands the whole suggestion back to the parent, which
 * decides what to show next.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body, Caption1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { AddressSuggestion } from './addressLookup';

interface SuggestionListProps {
  suggestions: readonly AddressSuggestion[];
  onPress: (suggestion: AddressSuggestion) => void;
}

/** Floats over what follows it. */
export function SuggestionList({ suggestions, onPress }: SuggestionListProps) {
  const { colors } = useTheme();
  // With "handled", a tap on a row counts while the keyboard is open, instead of only closing it.
  return (
    <View style={[styles.list, { backgroundColor: colors.registrationInputFieldColor }]}>
      <ScrollView keyboardShouldPersistTaps="handled" nestedScrollEnabled style={styles.rows} role="menu">
        {suggestions.map((suggestion, position) => {
          const { primaryText, secondaryText } = suggestion.addressInfo;
          // The key needs a placeId that is unique within the list. The line between rows is drawn
          // from the second row on.
          return (
            <Touchable
              key={suggestion.placeId}
              accessibilityRole="menuitem"
              onPress={() => onPress(suggestion)}
              style={[styles.row, position > 0 && { borderTopWidth: 1, borderTopColor: colors.lightGray }]}
            >
              <Body>{primaryText}</Body>
              {!!secondaryText && <Caption1>{secondaryText}</Caption1>}
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

/**
 * The absolute position takes the list out of the layout, so nothing moves when it opens. A height
 * of 240 has room for five rows of 48; more have to be scrolled.
 */
const styles = StyleSheet.create({
  list: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    borderRadius: 8,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 8,
    shadowOpacity: 0.25,
    elevation: 8,
  },
  rows: { maxHeight: 240, borderRadius: 8 },
  row: { minHeight: 48, justifyContent: 'center', paddingVertical: 8, paddingHorizontal: 16 },
});
