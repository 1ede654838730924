/*
 * Lists the coverages it is given and opens a sheet for the one that is pressed. When they can be
 * modified, it adds suggestions and a summary that finishes the flow; otherwise a pencil leads to
 * where they can be. The list, the suggestions and the sheet share two pieces of state: what the
 * sheet shows, and the height of the summary, above which the toasts have to stay.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import type { Coverage } from '../data/coverage';
import { useCartBundle } from '../data/useCartBundle';
import { colors } from '../kit/colors';
import { Page } from '../kit/Page';
import { Text } from '../kit/Text';
import { CartItem } from '../parts/CartItem';
import { CartSummary } from '../parts/CartSummary';
import { ScreenHeader } from '../parts/ScreenHeader';
import { useCartToast } from '../parts/useCartToast';
import { CoverageBottomSheet } from '../sheet/CoverageBottomSheet';
import { isSameService, SuggestedCoverages } from './SuggestedCoverages';

interface ReviewSelectionsPresenterProps {
  coverages: Coverage[];
  /**
   * When false, the suggestions, the summary and the text link disappear, and the pencil takes
   * their place as the way to change something.
   */
  canModifySelections: boolean;
  /** The catalogue lies beneath this screen. */
  isCustomizationFlow: boolean;
  /**
   * During onboarding the screen draws its own header. Otherwise the page is told that it lies
   * below one, and the title row gets extra space on top.
   */
  isOnboarding: boolean;
  /**
   * Serves both the text link and the pencil, whose conditions exclude each other.
   */
  onViewServices: () => void;
  onFinish: () => void;
}

export function ReviewSelectionsPresenter({
  coverages,
  canModifySelections: canModify,
  isCustomizationFlow,
  isOnboarding,
  onViewServices,
  onFinish,
}: ReviewSelectionsPresenterProps) {
  const { bundle } = useCartBundle();
  // Null means a closed sheet. Several coverages are the options of one service.
  const [inSheet, setInSheet] = useState<Coverage[] | null>(null);
  // Stays 0 until the summary has been laid out, then follows its measured height.
  const [summaryHeight, setSummaryHeight] = useState(0);
  // The offset leaves a gap of 8 above the summary: a height of 72 gives 80.
  const showToast = useCartToast(inSheet !== null, () => summaryHeight + 8);

  const openOptions = (item: Coverage) => {
    // A coverage with a type brings along every coverage of the cart's bundle with the same
    // category and type, itself included if the bundle has it. Without a type, a bundle or a
    // match, the sheet gets the pressed coverage alone, so it never opens empty.
    const options = bundle?.coverages.filter((one) => item.type && isSameService(one, item));
    setInSheet(options?.length ? options : [item]);
  };

  return (
    <Page isBelowHeader={!isOnboarding}>
      {isOnboarding && <ScreenHeader />}
      <View style={[styles.titleRow, !isOnboarding && styles.spaced]}>
        <Text variant="title2" accessibilityRole="header" style={styles.title}>
          Current Selections
        </Text>
        {canModify && !isCustomizationFlow && (
          <Touchable onPress={onViewServices}>
            <Text variant="body1" style={styles.link}>
              View services
            </Text>
          </Touchable>
        )}
        {!canModify && (
          <Touchable
            accessibilityLabel="Edit"
            accessibilityHint="Modify selections"
            onPress={onViewServices}
            style={styles.edit}
          >
            <Pencil size={16} color={colors.primary} aria-hidden />
          </Touchable>
        )}
      </View>
      <ScrollView>
        <View style={styles.items}>
          {coverages.map((coverage) => (
            <CartItem
              key={coverage.productCode}
              coverage={coverage}
              canModify={canModify}
              onPress={openOptions}
              onRemove={(removed) => showToast(removed, 'remove')}
            />
          ))}
        </View>
        {canModify && (
          <SuggestedCoverages onPressCoverage={setInSheet} onAdd={(added) => showToast(added, 'add')} />
        )}
      </ScrollView>
      {canModify && (
        <CartSummary
          onPress={onFinish}
          onLayout={({ nativeEvent }) => setSummaryHeight(nativeEvent.layout.height)}
        />
      )}
      <CoverageBottomSheet
        coverages={inSheet}
        canModify={canModify}
        onChange={showToast}
        onClose={() => setInSheet(null)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingBottom: 8 },
  spaced: { paddingTop: 32 },
  title: { flex: 1 },
  link: { color: colors.primary },
  edit: { padding: 8, borderRadius: 16, backgroundColor: colors.highlight },
  items: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
});
