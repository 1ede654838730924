/*
 * Lays out the picking screen: coverages by category, a review button and a bar floating above the
 * list, and a tray and a sheet that open over them. It owns what is open and the measured heights,
 * while the coverages, the selection and the saving come in through props. The heights flow back
 * from the layout of bar and button and set both the list's lower padding and the place of the
 * toasts.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Coverage, CoverageBundle, OnCartChange } from '../data/coverage';
import { Page } from '../kit/Page';
import { Text } from '../kit/Text';
import { IconStrip } from '../parts/IconStrip';
import { ScreenHeader } from '../parts/ScreenHeader';
import { useCartToast } from '../parts/useCartToast';
import { groupCoverages } from '../SundrelUtils';
import { CoverageBottomSheet } from '../sheet/CoverageBottomSheet';
import { BottomBar } from './BottomBar';
import { aboveBar, ReviewButton } from './ReviewButton';
import { SelectedServicesTray } from './SelectedServicesTray';

interface PickYourServicesPresenterProps {
  bundle: CoverageBundle;
  selectedCoverages: Coverage[];
  isOnboarding: boolean;
  onReview: () => void;
  /** Says whether it was saved. */
  onFinish: () => Promise<boolean>;
}

export function PickYourServicesPresenter({
  bundle,
  selectedCoverages,
  isOnboarding,
  onReview,
  onFinish,
}: PickYourServicesPresenterProps) {
  // The options shown in the sheet, or null while it is closed. A press on another icon while it
  // is open is ignored, so the first group stays until the sheet is closed.
  const [inSheet, setInSheet] = useState<Coverage[] | null>(null);
  const [isTrayUp, setTrayUp] = useState(false);
  // Zero until the bar's first layout, after which the button and the list's padding move to fit.
  const [barHeight, setBarHeight] = useState(0);
  // The first toast comes before the button has been measured.
  const [buttonHeight, setButtonHeight] = useState(56);
  // Distance from the lower edge to the top of the review button: a bar of 70 gives 70 + 24 + 56 =
  // 150, so toasts sit at 158, or at 78 once the cart is empty.
  const buttonTop = barHeight + aboveBar + buttonHeight;
  // The review button leaves with the last coverage.
  const toastOffsets = { default: buttonTop + 8, emptyCart: barHeight + 8 };
  // The count is the one from the last render, before the removal takes effect. A count of 1
  // therefore means that the cart is about to be empty.
  const showToast = useCartToast(inSheet !== null, (kind) =>
    kind === 'remove' && selectedCoverages.length <= 1 ? toastOffsets.emptyCart : toastOffsets.default,
  );

  // Sorted by name, so the order of the categories doesn't depend on the order of the coverages in
  // the bundle.
  const categories = Object.entries(groupCoverages(bundle.coverages, 'category')).sort(([one], [other]) =>
    one.localeCompare(other),
  );
  const collapseSelectedServicesTray = () => setTrayUp(false);
  // After a failed save the tray stays up, so the user can try again from there.
  const finish = async () => {
    if (await onFinish()) collapseSelectedServicesTray();
  };

  return (
    <Page isBelowHeader={!isOnboarding}>
      {isOnboarding && <ScreenHeader />}
      <ScrollView contentContainerStyle={{ paddingTop: isOnboarding ? 0 : 24, paddingBottom: buttonTop }}>
        <Text variant="title1" accessibilityRole="header" style={styles.title}>
          Pick Your Services
        </Text>
        {categories.map(([name, coverages]) => (
          <CoverageCategory
            key={name}
            coverageCategory={name}
            coverages={coverages}
            onPressCoverage={(group) => setInSheet((open) => open ?? group)}
            onChange={showToast}
          />
        ))}
      </ScrollView>
      <ReviewButton
        isUp={selectedCoverages.length > 0}
        barHeight={barHeight}
        onPress={onReview}
        onHeight={setButtonHeight}
      />
      <BottomBar
        onPress={() => setTrayUp(true)}
        onLayout={({ nativeEvent }) => setBarHeight(nativeEvent.layout.height)}
      />
      <SelectedServicesTray
        isUp={isTrayUp}
        coverages={selectedCoverages}
        onClose={collapseSelectedServicesTray}
        onFinish={finish}
      />
      <CoverageBottomSheet coverages={inSheet} onChange={showToast} onClose={() => setInSheet(null)} />
    </Page>
  );
}

interface CoverageCategoryProps {
  coverageCategory: string;
  coverages: Coverage[];
  onPressCoverage: (coverages: Coverage[]) => void;
  onChange: OnCartChange;
}

/**
 * Groups a second time, now within the category, so that the options of one service share an icon.
 * Both callbacks pass through to the strip.
 */
const CoverageCategory = ({ coverageCategory, coverages, ...callbacks }: CoverageCategoryProps) => (
  <View style={styles.category}>
    <Text variant="title2" accessibilityRole="header" style={styles.name}>
      {coverageCategory}
    </Text>
    <IconStrip groups={Object.values(groupCoverages(coverages))} gap={12} {...callbacks} />
  </View>
);

const styles = StyleSheet.create({
  title: { marginHorizontal: 16, marginBottom: 16 },
  category: { marginBottom: 32 },
  name: { marginHorizontal: 16, marginBottom: 8 },
});
