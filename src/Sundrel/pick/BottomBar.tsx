/*
 * Draws the bar fixed to the lower edge, with the number of selected services and the points that
 * are left. Both come from the cart hook, so the bar follows the cart without being told.
 */
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { Pressable, StyleSheet, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';

/**
 * The caller's onLayout goes straight to the Pressable, so the height it reports includes the
 * padding for the safe area: an inset of 34 makes the lower padding 50. With 7 of 10 points in the
 * cart, the bar reads "3 points left".
 */
export function BottomBar(props: { onPress: () => void } & Pick<ViewProps, 'onLayout'>) {
  const { selectedCoverages, maxCreditPoints, creditPointsInCart } = useCoverageCart();
  return (
    <Pressable
      {...props}
      accessibilityRole="button"
      style={[styles.bar, { paddingBottom: 16 + useSafeAreaInsets().bottom }]}
    >
      <ChevronUp color={colors.onPrimary} aria-hidden />
      <Text variant="body1" style={styles.count}>
        Selected services ({selectedCoverages.length})
      </Text>
      <Text variant="body1" style={styles.points}>
        {maxCreditPoints - creditPointsInCart} points left
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    paddingLeft: 24,
    backgroundColor: colors.primary,
  },
  count: { flex: 1, color: colors.onPrimary },
  points: { fontWeight: '500', color: colors.onPrimary },
});
