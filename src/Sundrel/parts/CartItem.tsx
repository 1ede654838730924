/*
 * Shows one coverage of the cart as a card and lets the customer open or remove it. The policy and
 * the coverage together decide whether it is locked, and a lock takes the place of the remove
 * button. Removal runs in a fixed order: the card slides out, the cart changes, and then the
 * parent is told.
 */
import CircleMinus from 'lucide-react-native/icons/circle-minus';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { useDimensions } from '@/ui/screen/useDimensions';
import type { Coverage } from '../data/coverage';
import { colors } from '../kit/colors';
import { Picture } from '../kit/Picture';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';
import { useSundrelPolicy } from '../useSundrelPolicy';

interface CartItemProps {
  coverage: Coverage;
  /**
   * Without it the card has no button of its own, though it can still be removed.
   */
  onPress?: (coverage: Coverage) => void;
  /** The item has taken itself out of the cart. */
  onRemove?: (coverage: Coverage) => void;
  /**
   * When false, the price, the lock and the remove button are all left out; the commitment chip
   * stays.
   */
  canModify?: boolean;
}

export function CartItem({ coverage, onPress, onRemove, canModify = true }: CartItemProps) {
  // Null and 0 both leave out the chip. The ternary below matters for 0, which && would pass on to
  // be rendered outside a Text.
  const { productName, daysCoverageWillBeLocked: days } = coverage;
  const { removeFromCart } = useCoverageCart();
  // While the policy isn't known this is false as well, so no lock is shown.
  const hasChosen = useSundrelPolicy()?.isInitialState === false;
  // A lock date counts only for a coverage selected in a policy that the customer has already
  // chosen. Before that, even a preselected coverage can be removed.
  const lockEnd = hasChosen && coverage.isSelected ? coverage.lockEndDate : undefined;
  const { width } = useDimensions().window;
  const right = useAnimatedValue(0);

  // A growing right offset moves the card to the left by the width of the window. It is a layout
  // property, which the native driver can't animate. The cart changes only in the callback, since
  // the card could otherwise vanish before it has slid out. The offset then returns to 0, in case
  // the same card stays mounted.
  const remove = () =>
    Animated.timing(right, { toValue: width, duration: 300, useNativeDriver: false }).start(() => {
      removeFromCart(coverage);
      onRemove?.(coverage);
      right.setValue(0);
    });

  return (
    <Animated.View style={{ right }}>
      <Card style={styles.card}>
        {days ? <TimeLockChip days={days} /> : null}
        <View style={styles.row}>
          <Picture uri={coverage.imageUrl} size={36} />
          <View style={styles.texts}>
            <Text variant="body">{productName}</Text>
            {canModify && lockEnd && (
              <View style={styles.status}>
                <CircleMinus size={14} color={colors.caption} aria-hidden />
                <Text variant="body1" style={styles.locked}>
                  locked until {lockEnd.getMonth() + 1}/{lockEnd.getDate()}
                </Text>
              </View>
            )}
            {canModify && !lockEnd && <View style={styles.status} />}
          </View>
          {canModify && (
            <Text variant="body" style={styles.price}>
              {coverage.creditPoints} points
            </Text>
          )}
        </View>
        {onPress && (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={productName}
            accessibilityHint={`${productName} details`}
            onPress={() => onPress(coverage)}
            style={StyleSheet.absoluteFill}
          />
        )}
        {/* Over the card's own button, not inside it: a screen reader reaches no button within a button. */}
        {canModify && !lockEnd && (
          <Touchable
            accessibilityLabel={`remove ${productName}`}
            onPress={remove}
            style={[styles.status, styles.remove]}
          >
            <CircleMinus size={14} color={colors.primary} aria-hidden />
            <Text variant="body1" style={styles.removeText}>
              remove
            </Text>
          </Touchable>
        )}
      </Card>
    </Animated.View>
  );
}

const TimeLockChip = ({ days }: { days: number }) => (
  <Text variant="caption" style={styles.chip}>
    {days}-day commitment
  </Text>
);

/**
 * The remove button lies over the empty status row, under the name: 64 from the left is the
 * padding of 16, the picture of 36 and the gap of 12, and 12 from the bottom is the row's padding.
 * Change these together.
 */
const styles = StyleSheet.create({
  card: { shadowOpacity: 0.12, shadowOffset: { width: 0, height: 2 } },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderBottomRightRadius: 8,
    backgroundColor: colors.accent,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16, paddingVertical: 12 },
  texts: { flex: 1 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 24 },
  locked: { color: colors.caption },
  remove: { position: 'absolute', left: 64, bottom: 12 },
  removeText: { color: colors.primary, fontWeight: '500' },
  price: { fontWeight: '500', textAlign: 'right' },
});
