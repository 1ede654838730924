/*
 * Lays out each element in a row behind its number, counted from its place in the array.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Body } from '@/ui/text/typography';

/**
 * Index 0 gives "1.".
 */
const numbered = (index: number) => `${index + 1}.`;

export const OrderedList = ({ elements }: { elements: readonly ReactElement[] }) => (
  <View>
    {elements.map((element, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the place in the list is what a step is known by
      <View key={index} style={styles.step}>
        <Body style={styles.number}>{numbered(index)}</Body>
        <View style={styles.element}>{element}</View>
      </View>
    ))}
  </View>
);

/**
 * Without flexShrink on the element, a long text would run out of the row instead of wrapping
 * beside its number.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', marginTop: 8 },
  number: { lineHeight: 25, marginBottom: 8, marginRight: 16 },
  element: { flexShrink: 1 },
});
