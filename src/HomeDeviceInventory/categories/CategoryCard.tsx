/*
 * Draws a category as a card with its name, picture and number of devices, and reports a press
 * with the whole entry. The breakpoints choose both size and layout: a row that takes its size
 * from its surroundings on a narrow screen, and a column in a tile of fixed height from `smPlus`
 * on. The look of the surface is exported, so that device cards can have the same.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';
import { CategoryIcons, IconPlace } from '../pictures/CategoryIcons';
import { lightShadow } from '../ui/page';
import { BodyTextPrimary, Heading2Text } from '../ui/texts';
import type { Breakpoints } from '../ui/useBreakpoints';
import { QuickAddButton } from './QuickAddButton';
import type { CategoryEntry } from './useCategorySections';

const texts = { details: 'Device Details' };

interface CategoryCardProps {
  category: CategoryEntry;
  onCardPress: (category: CategoryEntry) => void;
  breakpoints: Breakpoints;
}

/**
 * The checks run from special to general. Below `smPlus` no size is set, and from `lgPlus` on the
 * width is fixed. In between, three tiles of 31% take 93% of a row and two of 47% take 94%, which
 * leaves the rest for their margins.
 */
function sizeAt({ smPlus, mdPlus, lgPlus }: Breakpoints): ViewStyle | undefined {
  if (!smPlus) return undefined;
  if (lgPlus) return { width: 175, height: 243 };
  return { width: mdPlus ? '31%' : '47%', height: 243 };
}

/**
 * The quick-add button stands beside the touchable card and not inside it, so a press on it
 * doesn't open the category. It comes second, so it is drawn on top where the two overlap.
 */
export function CategoryCard({ category, onCardPress, breakpoints }: CategoryCardProps) {
  // Needs its capital letter, since JSX takes lower-case names for built-in elements.
  const Content = breakpoints.smPlus ? DesktopContentContainer : MobileContentContainer;
  return (
    <View style={[styles.place, sizeAt(breakpoints)]}>
      <TintedCard activeOpacity={0.5} onPress={() => onCardPress(category)}>
        <Content {...category} />
      </TintedCard>
      <QuickAddButton category={category} style={breakpoints.smPlus ? styles.atTop : styles.atBottom} />
    </View>
  );
}

const Picture = ({ name }: { name: string }) => (
  <IconPlace testID="category-card-icon">
    <CategoryIcons iconname={name} />
  </IconPlace>
);

const MobileContentContainer = ({ name, imageReference, totalDevices }: CategoryEntry) => (
  <View style={styles.row}>
    <Picture name={imageReference} />
    <View style={styles.lines}>
      <Heading2Text>{name}</Heading2Text>
      <View style={styles.lastLine}>
        <BodyTextPrimary style={styles.wide}>{texts.details}</BodyTextPrimary>
        <Divider />
        <BodyTextPrimary style={styles.count}>{totalDevices}</BodyTextPrimary>
      </View>
    </View>
  </View>
);

const DesktopContentContainer = ({ name, imageReference, totalDevices }: CategoryEntry) => (
  <View style={styles.column}>
    <BodyTextPrimary style={[styles.count, styles.topCount]}>{totalDevices}</BodyTextPrimary>
    <Heading2Text style={styles.centered}>{name}</Heading2Text>
    <Picture name={imageReference} />
    <BodyTextPrimary>{texts.details}</BodyTextPrimary>
  </View>
);

/**
 * Plain values, so that they can be spread into the style of another component, whatever it is
 * built on.
 */
export const tintedCard = {
  ...lightShadow,
  padding: 16,
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.colors.borderPrimaryLight,
  backgroundColor: theme.colors.backgroundPrimaryLight,
};

/**
 * `flexGrow` makes the card fill the fixed height of its place even when its content is shorter.
 */
const TintedCard = styled(Touchable, { ...tintedCard, flexGrow: 1 });
const Divider = styled(View, { width: 1, height: 24, backgroundColor: theme.colors.borderPrimaryLight });

/**
 * The margin of 44 beside `count` keeps the number clear of the quick-add button, which lies over
 * that edge of the card.
 */
const styles = StyleSheet.create({
  place: { margin: 8 },
  atTop: { top: 16, right: 16 },
  atBottom: { bottom: 17, right: 16 },
  row: { flexDirection: 'row', gap: 16 },
  lines: { flex: 1, justifyContent: 'space-between', paddingTop: 6 },
  lastLine: { minHeight: 32, flexDirection: 'row', alignItems: 'center', gap: 12 },
  wide: { flex: 1 },
  count: { marginRight: 44 },
  topCount: { alignSelf: 'flex-end', lineHeight: 30 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'space-between' },
  centered: { textAlign: 'center' },
});
