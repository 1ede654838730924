/*
 * Shows the entries as rows in a bottom sheet and reports the one pressed. It holds no state: the
 * caller owns `isOpen` and has to turn it false in answer to `onPick`, or the sheet stays open.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '../../accessibility/Touchable';
import { BottomSheet } from '../../sheets/BottomSheet';
import { Body } from '../../text/typography';
import { useTheme } from '../../theme/ThemeProvider';

interface DropDownListProps {
  isOpen: boolean;
  /**
   * The text of an entry is also its React key, so the entries must differ from each other. An
   * empty array opens a sheet without rows.
   */
  entries: readonly string[];
  onPick: (entry: string) => void;
}

/** Closes only with a choice. */
export function DropDownList({ isOpen, entries, onPick }: DropDownListProps) {
  const { colors } = useTheme();
  // Added to the padding under the last row, so that it can be scrolled clear of the system's bar:
  // an inset of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomSheet
      isVisible={isOpen}
      accessible={false}
      style={[styles.sheet, { backgroundColor: colors.bottomViewColor }]}
    >
      <View style={[styles.grabBar, { backgroundColor: colors.lightGray }]} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom + 16 }}>
        {entries.map((entry) => (
          <Touchable key={entry} onPress={() => onPick(entry)} style={styles.entry}>
            <Body>{entry}</Body>
          </Touchable>
        ))}
      </ScrollView>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 13, borderTopRightRadius: 13 },
  grabBar: { alignSelf: 'center', width: 40, height: 4, borderRadius: 3, marginVertical: 12 },
  entry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24 },
});
