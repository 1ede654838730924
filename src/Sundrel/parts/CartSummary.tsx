/*
 * Sums up the cart against its budget and offers the button that finishes the choice. The figures
 * and the saving flag come from the cart hook, so they follow each change of the cart. What the
 * button does is left to the caller, who can also learn the height through onLayout.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingOverlay } from '@/ui/modal/LoadingOverlay';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';
import { SaveSelectionsButton } from './SaveSelectionsButton';

/** Stands at the bottom edge of the screen. */
export function CartSummary({ onPress, onLayout }: { onPress: () => void } & Pick<ViewProps, 'onLayout'>) {
  // With 100 points available and 60 used, 40 are left. At 0 points used, Finish is disabled.
  const { maxCreditPoints, creditPointsInCart, isSaving } = useCoverageCart();
  // Added to the usual 16, so an inset of 34 gives a bottom padding of 50.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.summary, { paddingBottom: 16 + bottom }]} onLayout={onLayout}>
      <RowItem title="Available points" value={maxCreditPoints} />
      <RowItem title="Points used" value={creditPointsInCart} />
      <View style={styles.line} />
      <Text variant="title3" style={styles.left}>
        {maxCreditPoints - creditPointsInCart} points left
      </Text>
      <SaveSelectionsButton title="Finish" disabled={creditPointsInCart === 0} onPress={onPress} />
      <LoadingOverlay visible={isSaving} />
    </View>
  );
}

/**
 * The row is one accessible element, so a screen reader reads the title together with its value.
 */
const RowItem = ({ title, value }: { title: string; value: number }) => (
  <View accessible style={styles.row}>
    <Text variant="body1">{title}</Text>
    <Text variant="body1">{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  summary: {
    gap: 8,
    padding: 16,
    borderTopWidth: 1,
    borderColor: colors.separator,
    backgroundColor: colors.surfaceBackground,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  line: { height: 1, backgroundColor: colors.separator },
  left: { textAlign: 'right', marginBottom: 4 },
});
