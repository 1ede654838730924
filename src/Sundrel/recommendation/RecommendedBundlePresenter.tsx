/*
 * Offers the bundles to choose from: the recommended one on top, the others in a panel that folds
 * out, the custom one last. A tap on a bundle only stores it in local state; nothing reaches the
 * parent until the continue button, drawn once something is selected, hands the stored bundle to
 * onContinue. The recommended and the custom bundle may each be absent, and their cards are then
 * left out.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isIOS } from '@/platform/operatingSystem';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Card } from '@/ui/cards/Card';
import type { CoverageBundle } from '../data/coverage';
import { colors } from '../kit/colors';
import { Text } from '../kit/Text';
import { BundleCoverages } from './BundleCoverages';
import { Choice, ChoiceCard, softShadow } from './Choice';
import { ContinueButton, useRoomForButton } from './ContinueButton';

interface RecommendedBundlePresenterProps {
  recommended?: CoverageBundle;
  other: CoverageBundle[];
  custom?: CoverageBundle;
  onContinue: (bundle: CoverageBundle) => void;
}

export function RecommendedBundlePresenter({
  recommended,
  other,
  custom,
  onContinue,
}: RecommendedBundlePresenterProps) {
  // Folding the panel leaves the selection alone, so a bundle chosen in it stays chosen, with its
  // continue button, while it is out of sight.
  const [isOpen, setOpen] = useState(false);
  const [selected, select] = useState<CoverageBundle>();
  // Gives every card and row the same two props, so that one selection spans all three groups.
  // Comparing product codes instead of objects keeps the mark when the parent passes newly built
  // bundles.
  const choiceOf = (bundle: CoverageBundle) => ({
    isActive: bundle.productCode === selected?.productCode,
    onPress: () => select(bundle),
  });
  // A copy is sorted, because sort works in place and would reorder the parent's array.
  const sorted = [...other].sort((one, next) => one.productName.localeCompare(next.productName));
  return (
    <>
      <ScrollView contentContainerStyle={[styles.list, { paddingBottom: useRoomForButton() }]}>
        <Text variant="title2" accessibilityRole="header" style={styles.heading}>
          Here's what we recommend:
        </Text>
        {recommended && (
          <ChoiceCard {...choiceOf(recommended)}>
            <BundleCoverages bundle={recommended} />
          </ChoiceCard>
        )}
        <View>
          <Card style={[softShadow, styles.above]}>
            <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.opener}>
              <Text variant="body">Other Bundles</Text>
              <View style={isOpen && styles.turned}>
                <ChevronDown color="#7D898D" aria-hidden />
              </View>
            </Touchable>
          </Card>
          {isOpen && (
            <View style={styles.panel}>
              {sorted.map((bundle, index) => (
                <View key={bundle.productCode} style={index > 0 && styles.separated}>
                  <Choice {...choiceOf(bundle)} style={index === sorted.length - 1 && styles.last}>
                    <BundleCoverages bundle={bundle} />
                  </Choice>
                </View>
              ))}
            </View>
          )}
        </View>
        {custom && (
          <ChoiceCard {...choiceOf(custom)} style={styles.custom}>
            <Text variant="body">Pick My Own Services</Text>
          </ChoiceCard>
        )}
      </ScrollView>
      {selected && <ContinueButton onPress={() => onContinue(selected)} />}
    </>
  );
}

/**
 * Shared by the panel and its last row, whose lower corners have to follow the same curve.
 */
const radius = isIOS ? 14 : 8;

/**
 * The panel moves up 16 behind the opener's card, which zIndex keeps in front, and pads its top by
 * the same 16 so that its first row isn't covered.
 */
const styles = StyleSheet.create({
  list: { gap: 16, paddingHorizontal: 16 },
  heading: { marginTop: 40, marginBottom: 16 },
  above: { zIndex: 1 },
  opener: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: 19 },
  turned: { transform: [{ rotate: '180deg' }] },
  panel: {
    width: '98%',
    alignSelf: 'center',
    marginTop: -16,
    paddingTop: 16,
    borderRadius: radius,
    backgroundColor: colors.surfaceBackground,
    boxShadow: '0px 1px 4px rgba(0, 0, 0, 0.15)',
  },
  separated: { borderTopWidth: 2, borderColor: '#eeeeee' },
  last: { borderBottomLeftRadius: radius, borderBottomRightRadius: radius },
  custom: { padding: 16 },
});
