/*
 * Lists the recent searches and opened articles under a heading with a button that clears them. It
 * keeps no state: a tap hands the whole entry back to the caller, which decides what to do with
 * it. The heading stays in place, as only the rows below it scroll.
 */
import Clock from 'lucide-react-native/icons/clock';
import { ScrollView, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { Body, Callout, Title3 } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { ContentSearchCategoryIcon } from './ContentSearchCategoryIcon';
import type { RecentSearchEntry } from './useRecentPersistence';

interface RecentSearchResultsViewProps {
  /**
   * Titles serve as React keys, so no two entries may have the same one.
   */
  recentHistory: readonly RecentSearchEntry[];
  onRecentItemClicked: (entry: RecentSearchEntry) => void;
  onClearAll: () => void;
}

/**
 * Localized once, when the module loads.
 */
const heading = localize('TITLE')('Recent Activity');
const clearAll = localize('LABEL')('Clear All');

export const RecentSearchResultsView = ({
  recentHistory,
  onRecentItemClicked,
  onClearAll,
}: RecentSearchResultsViewProps) => (
  <>
    <View style={styles.header}>
      <Title3 accessibilityRole="header" style={styles.heading}>
        {heading}
      </Title3>
      <Touchable onPress={onClearAll}>
        <Callout numberOfLines={1} style={{ color: useTheme().colors.primary }}>
          {clearAll}
        </Callout>
      </Touchable>
    </View>
    <ScrollView keyboardDismissMode="on-drag" keyboardShouldPersistTaps="handled">
      {recentHistory.map((entry) => (
        <Touchable key={entry.title} onPress={() => onRecentItemClicked(entry)} style={styles.row}>
          <ItemView {...entry} />
        </Touchable>
      ))}
    </ScrollView>
  </>
);

/**
 * A query gets a clock, and an entry whose item has a category gets that category's icon. With
 * neither, the box of 24 by 24 stays empty, and the title still lines up with the others.
 */
function ItemView({ type, title, item }: RecentSearchEntry) {
  const color = useTheme().colors.defaultTextColor;
  return (
    <>
      <View style={styles.icon}>
        {type === 'Query' && <Clock size={24} strokeWidth={1.6} color={color} aria-hidden />}
        {item?.category && <ContentSearchCategoryIcon category={item.category.type} color={color} />}
      </View>
      <Body numberOfLines={2} style={styles.title}>
        {title}
      </Body>
    </>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 18, paddingBottom: 10 },
  heading: { flex: 1 },
  row: { flexDirection: 'row', gap: 16, paddingHorizontal: 18, paddingVertical: 12 },
  icon: { width: 24, height: 24 },
  title: { flex: 1, fontSize: 16, lineHeight: 24 },
});
