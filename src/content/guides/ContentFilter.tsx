/*
 * Offers the sub-categories found in the content as checkboxes in a bottom sheet, with buttons to
 * apply or reset the choice. The sheet keeps no ticks itself: each tap goes to the filter's
 * toggle, and the new ticks come back through its props. Both buttons tell the filter first and
 * then dismiss the sheet.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { DarkButton } from '@/ui/buttons/PillButtons';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import { Title3 } from '@/ui/text/typography';
import { aboveSupportButton } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';
import { labelForSubCategory } from '../categories/subCategoryLabels';
import { CheckboxRow } from '../parts/CheckboxRow';

/** What is ticked in the sheet. The guides' host keeps it, and filters by it. */
export interface GuideFilter {
  /**
   * Sub-category keys, not the labels shown; the sheet compares them with the keys of its rows.
   */
  ticked: readonly string[];
  toggle: (subCategory: string) => void;
  apply: () => void;
  reset: () => void;
}

interface ContentFilterProps {
  filter: GuideFilter;
  isVisible: boolean;
  onDismiss: () => void;
  /** The whole list, unfiltered. */
  content: readonly ContentItem[];
}

const texts = {
  heading: localize('TITLE')('Categories'),
  reset: localize('BUTTON')('Reset'),
  apply: localize('BUTTON')('Apply'),
};

/** Troubleshooting guides have no sub-category, and our own guides are grouped by theirs. */
const subCategoriesOf = (content: readonly ContentItem[]): string[] => [
  ...new Set(
    content.flatMap(({ type, subCategory }) => (type !== 'KorvelHowToContentItem' && subCategory) || []),
  ),
];

/** The filter sheet of the inventory's guides. */
export function ContentFilter({ filter, isVisible, onDismiss, content }: ContentFilterProps) {
  const { ticked } = filter;
  // Rows stand in the order of first appearance and repeats fall together: USER_GUIDE, BUSINESS,
  // USER_GUIDE gives two rows. The list is worked out again when content changes identity, not on
  // every tick. It needs the unfiltered content, as otherwise an applied filter would remove the
  // very rows needed to widen it.
  const subCategories = useMemo(() => subCategoriesOf(content), [content]);

  function reset() {
    filter.reset();
    onDismiss();
  }

  function apply() {
    // Counts the ticks of the current render, so the message does not depend on what filter.apply
    // does afterwards. Two ticks give "(2)", and none give "(0)".
    const message = localize('LABEL')('Filtered by ({{filterCount}}) categories', {
      filterCount: ticked.length,
    });
    // The toast's offset places it above the support button, not just above the tab bar.
    toast.show({ type: 'success_toast', data: { toastOffset: aboveSupportButton, message } });
    filter.apply();
    onDismiss();
  }

  // All rows are drawn in the first pass, with a minimum of 1 for an empty list. The data keeps
  // its identity while ticks change, so ticked goes along as extraData to tell the list that its
  // rows depend on it. The buttons sit in the footer and scroll with the rows.
  return (
    <BottomSheetWrapper isVisible={isVisible} onDismiss={onDismiss} label={texts.heading}>
      <FlatList
        data={subCategories}
        extraData={ticked}
        keyExtractor={(key) => key}
        initialNumToRender={subCategories.length || 1}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <Title3 accessibilityRole="header" style={styles.heading}>
            {texts.heading}
          </Title3>
        }
        renderItem={({ item: key }) => (
          <CheckboxRow
            text={labelForSubCategory(key)}
            isSelected={ticked.includes(key)}
            onToggle={() => filter.toggle(key)}
          />
        )}
        ListFooterComponent={
          <View style={styles.row}>
            <View style={styles.share}>
              <DarkButton title={texts.reset} onPress={reset} secondary />
            </View>
            <View style={styles.share}>
              <DarkButton title={texts.apply} onPress={apply} />
            </View>
          </View>
        }
      />
    </BottomSheetWrapper>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 24 },
  heading: { marginVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  share: { flex: 1 },
});
