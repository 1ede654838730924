/*
 * Shows the device categories in a centred, scrolling column: the primary ones as cards, the
 * secondary ones in a footer below the notices. The hooks supply the sections, the load status and
 * the breakpoints, and the breakpoints decide both the column's width and the layout of the cards.
 * Pressing a card leads to the route that lists the devices of that category.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { AdditionalCategories } from './categories/AdditionalCategories';
import { CategoryCard } from './categories/CategoryCard';
import { CoverageNotice, Notice } from './categories/notices';
import { SharedHeader } from './categories/SharedHeader';
import { type CategoryEntry, useCategorySections } from './categories/useCategorySections';
import { isEmbedded, useInventorySetup } from './embedding/useInventorySetup';
import { DefaultAppTheme } from './ui/DefaultAppTheme';
import { LoadFailure, useDeviceListStatus } from './ui/LoadFailure';
import { BottomTabMargin } from './ui/page';
import { columnWidth, useBreakpoints } from './ui/useBreakpoints';

/** "My Devices" for plans without a device search: the devices by category. */
export function LegacyCategoriesScreen() {
  useInventorySetup();
  const { navigate } = useAppNavigation();
  const breakpoints = useBreakpoints();
  const { primaryCategories, secondaryCategories } = useCategorySections();
  // Only these two loads matter to this screen; their status is spread into `LoadFailure`, above
  // the cards.
  const status = useDeviceListStatus(['GET_CATEGORIES', 'GET_DEVICE_TYPES']);
  // The category's name travels along as `headerTitle`, which the `CategoryDevices` route uses as
  // its title.
  const open = ({ categoryId, name }: CategoryEntry) =>
    navigate('CategoryDevices', { categoryId, headerTitle: name });
  // When embedded, the shared header is left out. From `smPlus` upwards the cards wrap in rows;
  // below that they stack in a padded list.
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
              onCardPress={open}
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

const styles = StyleSheet.create({
  page: { backgroundColor: DefaultAppTheme.colors.backgroundNeutral },
  column: { alignSelf: 'center' },
  list: { paddingHorizontal: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  footer: { minHeight: 320 },
});
