/*
 * Lays out the scrolling page of categories: a banner unless embedded, the load failure, the
 * primary cards, then the notices and the secondary categories. The sections and the load status
 * come in as props, so this component neither sorts nor fetches. The breakpoints are read once and
 * drive the column's width, the choice of grid or list, and the cards.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { isEmbedded } from '../embedding/useInventorySetup';
import { DefaultAppTheme } from '../ui/DefaultAppTheme';
import { LoadFailure, type useDeviceListStatus } from '../ui/LoadFailure';
import { BottomTabMargin } from '../ui/page';
import { columnWidth, useBreakpoints } from '../ui/useBreakpoints';
import { AdditionalCategories } from './AdditionalCategories';
import { CategoryCard } from './CategoryCard';
import { CoverageNotice, Notice } from './notices';
import { SharedHeader } from './SharedHeader';
import type { CategoryEntry, Sections } from './useCategorySections';

interface LegacyCategoriesProps extends Sections {
  /**
   * Spread whole into LoadFailure, so its fields must stay that component's props.
   */
  status: ReturnType<typeof useDeviceListStatus>;
  /**
   * Gets the entry with its device count, not just the id.
   */
  onCardPress: (category: CategoryEntry) => void;
}

export function LegacyCategories({
  primaryCategories,
  secondaryCategories,
  status,
  onCardPress,
}: LegacyCategoriesProps) {
  const breakpoints = useBreakpoints();
  return (
    <ScrollView style={styles.page} showsVerticalScrollIndicator={false}>
      {!isEmbedded() && <SharedHeader />}
      <View style={[styles.column, { width: columnWidth(breakpoints) }]}>
        <LoadFailure {...status} />
        <View style={breakpoints.smPlus ? styles.grid : styles.list}>
          {primaryCategories.map((category) => (
            <CategoryCard
              key={category.categoryId}
              category={category}
              onCardPress={onCardPress}
              breakpoints={breakpoints}
            />
          ))}
        </View>
        <View style={styles.footer}>
          <CoverageNotice />
          <Notice
            boldText="Next Steps:"
            text="You can add details for each individual device by clicking 'Device Details'"
          />
          <AdditionalCategories categories={secondaryCategories} />
        </View>
        <BottomTabMargin />
      </View>
    </ScrollView>
  );
}

/**
 * The grid wraps its cards into rows, while the list stacks them with a side padding of 8. The
 * footer's minimum height holds its space even when the secondary categories take up little.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: DefaultAppTheme.colors.backgroundNeutral },
  column: { alignSelf: 'center' },
  list: { paddingHorizontal: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  footer: { minHeight: 320 },
});
