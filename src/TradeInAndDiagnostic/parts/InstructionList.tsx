/*
 * Draws instructions as rows of icon and text, with any numbered steps indented below. Unless
 * `isCompact` is set, an instruction and its steps form one element for a screen reader. Icons,
 * indent and number width grow with the user's font scale.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import type { IconComponent } from '@/ui/icons/icon';
import { Body, Body1 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface Instruction {
  icon: IconComponent;
  /**
   * Also the React key, so it must be unique within the list; the same holds for the steps of one
   * instruction.
   */
  text: string;
  /** Numbered steps below it. */
  children?: readonly { text: string }[];
}

interface InstructionListProps {
  instructions: readonly Instruction[];
  /** In smaller letters, and with each text read on its own. */
  isCompact?: boolean;
}

/**
 * `place` counts from 0, so the first step gets "1."
 */
export const ordinal = (place: number) => `${place + 1}.`;

export function InstructionList({ instructions, isCompact = false }: InstructionListProps) {
  const { colors } = useTheme();
  const { fontScale } = useWindowDimensions();
  // At a font scale of 1.5 this is 36. Numbers get the same width, which lines up the texts of the
  // steps.
  const size = 24 * fontScale;
  const Words = isCompact ? Body1 : Body;
  return (
    <View style={[styles.list, !isCompact && styles.narrow]}>
      {instructions.map(({ icon: Icon, text, children = [] }) => (
        <View key={text} accessible={!isCompact}>
          <View style={styles.row}>
            <Icon width={size} height={size} fill={colors.primary} style={{ marginRight: 2 * fontScale }} />
            <Words style={[styles.text, styles.besideIcon]}>{text}</Words>
          </View>
          {children.map((step, place) => (
            <View key={step.text} style={[styles.row, { paddingLeft: 32 * fontScale }]}>
              <Words style={[!isCompact && styles.number, { width: size }]}>{ordinal(place)}</Words>
              <Body1 style={styles.text}>{step.text}</Body1>
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 20 },
  narrow: { marginRight: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: 8, marginLeft: 8 },
  text: { flex: 1 },
  besideIcon: { marginLeft: 8, marginTop: 1 },
  number: { fontSize: 15, lineHeight: 20 },
});
