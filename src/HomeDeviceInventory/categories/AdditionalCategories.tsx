/*
 * Shows a button that opens and closes a set of further categories, closed at first. Each card
 * holds a picture, a name and a button for adding a device quickly; the card itself doesn't react
 * to a press.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/services/appStore';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CategoryIcons, IconPlace } from '../pictures/CategoryIcons';
import type { InventoryCategory } from '../records';
import { selectLoadingState } from '../selectors';
import { OutlineButton } from '../ui/OutlineButton';
import { BodyText } from '../ui/texts';
import { QuickAddButton } from './QuickAddButton';

/**
 * Used as a minimum, so a name of several lines makes its card taller instead of being cut.
 */
const CARD_HEIGHT = 150;

export function AdditionalCategories({ categories }: { categories: readonly InventoryCategory[] }) {
  const [isOpen, setOpen] = useState(false);
  // Has to stay below `useState`, since hooks must run in the same order at each render. With no
  // categories the button is left out too.
  if (categories.length === 0) return null;
  return (
    <>
      <OutlineButton
        title={isOpen ? 'Hide All Categories' : 'Show All Categories'}
        onPress={() => setOpen(!isOpen)}
      />
      {isOpen && (
        <View style={styles.rows}>
          {categories.map((category) => (
            <AdditionalCategoryCard key={category.categoryId} category={category} />
          ))}
        </View>
      )}
    </>
  );
}

function AdditionalCategoryCard({ category }: { category: InventoryCategory }) {
  const { colors } = useTheme();
  // Loading only fades the card here. The quick-add button isn't told of it by this component.
  const { loading } = useAppSelector(selectLoadingState);
  return (
    <View testID="additional-category-card-container" style={[styles.card, loading && styles.dimmed]}>
      <IconPlace>
        <CategoryIcons iconname={category.imageReference} fill={colors.backgroundPrimaryLight} />
        <QuickAddButton category={category} style={styles.add} />
      </IconPlace>
      <BodyText style={styles.name}>{category.name}</BodyText>
    </View>
  );
}

/**
 * The negative offsets in `add` push the button up and to the right.
 */
const styles = StyleSheet.create({
  rows: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-around' },
  card: { width: 160, minHeight: CARD_HEIGHT, alignItems: 'center', paddingTop: 24, gap: 8 },
  dimmed: { opacity: 0.5 },
  add: { top: -10, right: -20 },
  name: { textAlign: 'center' },
});
