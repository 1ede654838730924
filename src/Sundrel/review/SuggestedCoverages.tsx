/*
 * Looks up which coverages of the cart's bundle still fit the remaining points and offers them as
 * a strip of icons. Every candidate forms a group of its own, so a press passes on a list of one.
 */
import { StyleSheet, View } from 'react-native';
import type { Coverage } from '../data/coverage';
import { Text } from '../kit/Text';
import { IconStrip } from '../parts/IconStrip';
import { useBundles } from '../useBundles';
import { useCoverageCart } from '../useCoverageCart';

interface SuggestedCoveragesProps {
  onPressCoverage: (coverages: Coverage[]) => void;
  onAdd: (coverage: Coverage) => void;
}

/**
 * Ignores the subtype and the price: two options of one service count as the same although their
 * product codes differ.
 */
export const isSameService = (one: Coverage, other: Coverage): boolean =>
  one.category === other.category && one.type === other.type;

/** What the points that are left would still buy, cheapest first. */
export function SuggestedCoverages({ onPressCoverage, onAdd }: SuggestedCoveragesProps) {
  const { bundle, selectedCoverages, maxCreditPoints, creditPointsInCart } = useCoverageCart();
  // With a limit of 100 and 70 points in the cart, coverages of up to 30 points qualify.
  const creditPoints = {
    comparison: 'lessThanOrEqualTo',
    value: maxCreditPoints - creditPointsInCart,
  } as const;
  const [affordable] = useBundles({
    filter: { productCode: bundle?.productCode, coverage: { isCore: false, isInCart: false, creditPoints } },
  });
  // Once one option of a service is chosen, its other options are no suggestion any more. The
  // filter returns a new array, so sorting it leaves the bundle's own order intact.
  const candidates = (affordable?.coverages ?? [])
    .filter((candidate) => !selectedCoverages.some((chosen) => isSameService(chosen, candidate)))
    .sort((one, other) => one.creditPoints - other.creditPoints);
  if (candidates.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text variant="body" accessibilityRole="header" style={styles.heading}>
        Suggested services
      </Text>
      <IconStrip
        groups={candidates.map((one) => [one])}
        gap={8}
        onPressCoverage={onPressCoverage}
        onChange={onAdd}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: 8, gap: 4 },
  heading: { marginLeft: 16, fontWeight: '500' },
});
