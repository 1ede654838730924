/*
 * Draws a tile for one coverage, or for a service with several options, with a round cart badge at
 * its corner. Price, lock and cart state are derived on each render from the coverages passed in
 * and from the cart and policy hooks, so the tile keeps no state of its own. A press on the
 * picture goes to the caller, while a press on the badge of a single coverage changes the cart and
 * then reports the change.
 */
import Check from 'lucide-react-native/icons/check';
import Lock from 'lucide-react-native/icons/lock';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import type { Coverage, OnCartChange } from '../data/coverage';
import { colors } from '../kit/colors';
import { Picture } from '../kit/Picture';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';
import { useSundrelPolicy } from '../useSundrelPolicy';

interface CoverageSelectionIconProps {
  /** One coverage, or the options of one service. */
  coverages: Coverage[];
  onPress: () => void;
  onChange?: OnCartChange;
}

export function CoverageSelectionIcon({ coverages, onPress, onChange }: CoverageSelectionIconProps) {
  const { addToCart, removeFromCart, creditPointsInCart, maxCreditPoints } = useCoverageCart();
  const policy = useSundrelPolicy();
  const [first] = coverages;
  if (!first) return null;

  const isGroup = coverages.length > 1;
  // The cheapest option stands for the group: options of 4, 2 and 3 points show "From 2 points".
  // The list can't be empty here, which would make Math.min give Infinity.
  const price = Math.min(...coverages.map(({ creditPoints }) => creditPoints));
  const isInCart = coverages.some((one) => one.isInCart);
  // With 8 of 10 points in the cart, a price of 3 is too dear (11 > 10), but a price of 2 still
  // fits. What is in the cart already is exempt, so its badge stays and it can be removed.
  const isTooDear = !isInCart && creditPointsInCart + price > maxCreditPoints;
  // While the policy is absent it counts as past its initial state, so locks hold then too. One
  // and the same option must be both selected and locked.
  const isLocked = !policy?.isInitialState && coverages.some((one) => one.isSelected && one.lockEndDate);
  const name = isGroup ? (first.type ?? '') : first.productName;
  const color = isTooDear ? colors.disabled : colors.onBackground;
  const isFilled = isLocked || isInCart;
  const Mark = isLocked ? Lock : isInCart ? Check : Plus;
  const action = isLocked ? 'Locked:' : isGroup ? 'Options of' : isInCart ? 'Remove' : 'Add';

  const pressBadge = () => {
    // With several options the badge can't know which one is meant, so the caller opens the
    // choice.
    if (isGroup) return onPress();
    (isInCart ? removeFromCart : addToCart)(first);
    onChange?.(first, isInCart ? 'remove' : 'add');
  };

  return (
    <View style={styles.box}>
      <Touchable testID="iconButton" onPress={() => onPress()} style={styles.icon}>
        <View style={styles.frame}>
          <Picture uri={first.imageUrl} size={56} tintColor={isTooDear ? colors.disabled : undefined} />
        </View>
        <Text variant="body" style={[styles.name, { color }]}>
          {name}
        </Text>
        <Text testID="pointsCaption" variant="caption" style={[styles.caption, { color }]}>
          {isTooDear ? 'Not enough points' : `${isGroup ? 'From ' : ''}${price} points`}
        </Text>
      </Touchable>
      {!isTooDear && (
        <Touchable
          testID="cartButton"
          accessibilityLabel={`${action} ${name}`}
          disabled={isLocked}
          onPress={pressBadge}
          style={[styles.badge, isFilled && styles.filled]}
        >
          <Mark size={16} strokeWidth={3} color={isFilled ? colors.onPrimary : colors.primary} aria-hidden />
        </Touchable>
      )}
    </View>
  );
}

const raised = { backgroundColor: colors.surfaceBackground, boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.2)' };

const styles = StyleSheet.create({
  box: { width: 100, paddingTop: 12 },
  icon: { alignItems: 'center' },
  frame: { ...raised, padding: 8, borderRadius: 36, marginBottom: 8 },
  name: { fontWeight: '600', textAlign: 'center', lineHeight: 22 },
  caption: { textAlign: 'center', marginTop: 2 },
  badge: {
    ...raised,
    position: 'absolute',
    top: 4,
    left: 62,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: colors.primary,
  },
  filled: { backgroundColor: colors.primary },
});
