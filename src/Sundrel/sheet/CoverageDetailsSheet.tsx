/*
 * Shows one coverage, or the options of one service, and lets the customer add, swap or remove it.
 * The selected option is local state; the cart changes only through the button or the bin, and
 * each change is then reported through onChange. The texts come from the first coverage, while the
 * time lock, the price and the button follow the selected one.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import { useState } from 'react';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/ui/accessibility/Touchable';
import { UnorderedListItem } from '@/ui/text/UnorderedListItem';
import { isPresent } from '../data/bundlesOf';
import type { Coverage, OnCartChange } from '../data/coverage';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { Picture } from '../kit/Picture';
import { Text } from '../kit/Text';
import { useCoverageCart } from '../useCoverageCart';
import { useSundrelPolicy } from '../useSundrelPolicy';
import { CoverageOptionItem } from './CoverageOptionItem';
import { TimeLockWarning } from './TimeLockWarning';

interface CoverageDetailsSheetProps extends Pick<ScrollViewProps, 'onScroll'> {
  coverages: Coverage[];
  canModify: boolean;
  onChange: OnCartChange;
}

export function CoverageDetailsSheet({
  coverages,
  canModify,
  onChange,
  onScroll,
}: CoverageDetailsSheetProps) {
  const { addToCart, removeFromCart, maxCreditPoints, creditPointsInCart } = useCoverageCart();
  const policy = useSundrelPolicy();
  const { bottom } = useSafeAreaInsets();
  const [first] = coverages;
  // At most one option is expected in the cart; the first one found is the one that gets removed
  // or replaced.
  const inCart = coverages.find(({ isInCart }) => isInCart);
  // The initial value counts only on mounting. The parent changes the key whenever an option
  // enters or leaves the cart, which mounts this anew and selects the option in the cart, or else
  // the first.
  const [selected, select] = useState(inCart ?? first);
  // Covers an empty list. It has to stay below the hooks, which must run in the same order on
  // every render.
  if (!first || !selected) return null;

  const isGroup = coverages.length > 1;
  // The option in the cart would be replaced, so its points count as available. With a limit of
  // 100, 90 in the cart and 30 of those for the present option, 100 - 90 + 30 = 40: an option of
  // 40 points fits, one of 41 doesn't.
  const hasEnoughPoints =
    selected.creditPoints <= maxCreditPoints - creditPointsInCart + (inCart?.creditPoints ?? 0);
  // One selected option with a time lock locks the whole group: neither the bin nor the button is
  // drawn. In the initial state no lock applies, while an unknown policy is treated as past that
  // state.
  const isLocked =
    !policy?.isInitialState &&
    coverages.some((one) => one.isSelected && isPresent(one.daysCoverageWillBeLocked));
  // An option that is already in the cart needs no button; the bin in the header removes it.
  const hasAction = !selected.isInCart && !isLocked;
  const action = inCart ? 'Update' : 'Add';

  // Does nothing when no option is in the cart, so add can call it in either case.
  const remove = () => {
    if (!inCart) return;
    removeFromCart(inCart);
    onChange(inCart, 'remove');
  };
  // The reducer ignores a coverage that exceeds the limit. With 90 of 100 points used, swapping an
  // option of 30 for one of 40 would come to 130 and be dropped; after the removal it is 60 + 40 =
  // 100. A swap reports a removal and then an addition.
  const add = () => {
    // First, so that the cart counts the points that come free.
    remove();
    addToCart(selected);
    onChange(selected, 'add');
  };

  return (
    <>
      <View style={styles.header}>
        <Picture uri={first.imageUrl} size={50} />
        <Text variant="title3" accessibilityRole="header" style={styles.title}>
          {isGroup ? first.type : first.productName}
        </Text>
        {canModify && inCart && !isLocked && (
          <Touchable accessibilityLabel="Remove" onPress={remove}>
            <Trash size={25} color={colors.primary} aria-hidden />
          </Touchable>
        )}
      </View>
      <ScrollView
        tabIndex={0}
        bounces={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        style={styles.body}
        contentContainerStyle={styles.texts}
      >
        <TimeLockWarning coverage={selected} />
        <Text variant="body1">{first.details.header}</Text>
        <Text variant="body1" accessibilityRole="header" style={styles.benefit}>
          Benefit
        </Text>
        <View>
          {first.details.benefits.map(({ valueStatement }) => (
            <UnorderedListItem key={valueStatement} bulletStyle={styles.bullet}>
              <Text variant="body1" style={styles.statement}>
                {valueStatement}
              </Text>
            </UnorderedListItem>
          ))}
        </View>
      </ScrollView>
      {canModify && (isGroup || hasAction) && (
        <View style={[styles.footer, { paddingBottom: 24 + bottom }]}>
          {isGroup && (
            <>
              <Text variant="body1" style={styles.prompt}>
                Select the option you want
              </Text>
              <View style={styles.options}>
                {coverages.map((option) => (
                  <CoverageOptionItem
                    key={option.productCode}
                    coverage={option}
                    isSelected={option.productCode === selected.productCode}
                    onPress={select}
                  />
                ))}
              </View>
            </>
          )}
          {hasAction && (
            <Button
              title={hasEnoughPoints ? action : 'Not enough points'}
              disabled={!hasEnoughPoints}
              onPress={add}
            />
          )}
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 24, paddingBottom: 20 },
  title: { flex: 1, color: colors.onSheetHeader },
  body: { flex: 1, backgroundColor: colors.surfaceBackground },
  texts: { padding: 24, gap: 16 },
  benefit: { fontWeight: '500' },
  statement: { flex: 1 },
  bullet: { color: colors.onSurfaceBackground, lineHeight: 20 },
  footer: {
    gap: 16,
    padding: 24,
    paddingTop: 16,
    borderTopWidth: 1,
    borderColor: colors.separator,
    backgroundColor: colors.surfaceBackground,
  },
  prompt: { fontWeight: '700' },
  options: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 8 },
});
