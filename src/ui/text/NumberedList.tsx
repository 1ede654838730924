/*
 * Lays out texts as a numbered list, one row to a text. Numbers follow from the position in
 * `lines`, so inserting a text renumbers those after it. Each row is a single element to a screen
 * reader, which reads number and text together.
 */
import type { ComponentType, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextProps, View, type ViewStyle } from 'react-native';
import { Body } from './typography';

interface NumberedListProps {
  /** Texts, which may hold styled parts. */
  lines: readonly ReactNode[];
  /**
   * Draws the number alone; the text beside it stays in `Body`.
   */
  NumberText?: ComponentType<TextProps>;
  style?: StyleProp<ViewStyle>;
}

const numberOf = (index: number) => `${index + 1}.`;

export const NumberedList = ({ lines, NumberText = Body, style }: NumberedListProps) => (
  <View role="list" style={[styles.list, style]}>
    {lines.map((line, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is known by its number
      <View key={index} role="listitem" accessible style={styles.row}>
        <NumberText style={styles.number}>{numberOf(index)}</NumberText>
        <Body style={styles.line}>{line}</Body>
      </View>
    ))}
  </View>
);

/**
 * `minWidth` lets the texts line up as long as the numbers fit within it.
 */
const styles = StyleSheet.create({
  list: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  number: { minWidth: 20, paddingRight: 4 },
  line: { flex: 1 },
});
