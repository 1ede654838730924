/*
 * Lays out a numbered badge with a line under it beside a title and a description. The row is one
 * accessible element, so a screen reader meets the step as a whole.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Body, Callout } from '../text/typography';
import { useTheme } from '../theme/ThemeProvider';

interface InstructionViewProps {
  title: string;
  description: string;
  /** The number in the badge. */
  serialNo: string;
}

/** One step of several; lines between the badges connect the steps. */
export function InstructionView({ title, description, serialNo }: InstructionViewProps) {
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // The badge grows with the system's font size, so that the number still fits: at a scale of 1.5
  // it is 42 wide and high, with a radius of 21.
  const size = 28 * fontScale;
  const badge = {
    width: size,
    height: size,
    borderRadius: size / 2,
    borderColor: colors.defaultTextColor,
  };
  return (
    <View accessible style={styles.row}>
      <View style={styles.numbers}>
        <View style={[styles.badge, badge]}>
          <Body style={styles.number}>{serialNo}</Body>
        </View>
        <View style={[styles.line, { backgroundColor: colors.primary }]} />
      </View>
      <View style={styles.texts}>
        <Callout style={styles.title}>{title}</Callout>
        <Body style={styles.description}>{description}</Body>
      </View>
    </View>
  );
}

/**
 * The row stretches both columns to the height of the taller one, and the line fills what the
 * badge leaves of it. A longer description thus makes a longer line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', margin: 16 },
  numbers: { alignItems: 'center' },
  badge: { borderWidth: 2, alignItems: 'center', justifyContent: 'center' },
  number: { fontWeight: 'bold' },
  line: { flex: 1, width: 2, marginTop: 4 },
  texts: { flex: 1, marginLeft: 12, alignItems: 'flex-start', justifyContent: 'center' },
  title: { marginVertical: 4 },
  description: { opacity: 0.8, marginRight: 8 },
});
