/*
 * Lays out groups of coverages in a row that scrolls sideways, with one icon per group. A press
 * hands the whole group to onPressCoverage, while onChange goes down unchanged to report cart
 * changes made at a badge. The first product code serves as key, so two groups must not begin with
 * the same one.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { Coverage, OnCartChange } from '../data/coverage';
import { CoverageSelectionIcon } from './CoverageSelectionIcon';

interface IconStripProps {
  groups: Coverage[][];
  gap: number;
  onPressCoverage: (coverages: Coverage[]) => void;
  onChange: OnCartChange;
}

export const IconStrip = ({ groups, gap, onPressCoverage, onChange }: IconStripProps) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    contentContainerStyle={[styles.strip, { gap }]}
  >
    {groups.map((group) => (
      <CoverageSelectionIcon
        key={group[0]?.productCode}
        coverages={group}
        onPress={() => onPressCoverage(group)}
        onChange={onChange}
      />
    ))}
  </ScrollView>
);

const styles = StyleSheet.create({ strip: { paddingHorizontal: 16 } });
