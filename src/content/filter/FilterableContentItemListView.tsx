/*
 * Shows a content list that the user can narrow by values taken from its items. The row in the
 * list's header opens the editor, whose toggles change only `pending`; applying turns that into
 * `selected`, and the shown items follow from `selected`. So the list stays as it is while the
 * user is still choosing.
 */
import { useEffect, useEffectEvent, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ContentItemListProps, ContentItemListView } from '../lists/ContentItemListView';
import { ContentItemFilterEditorView } from './ContentItemFilterEditorView';
import { ContentItemFilterStatusView } from './ContentItemFilterStatusView';
import { useFilter } from './useFilter';

interface FilterableContentItemListViewProps<Item> extends ContentItemListProps<Item> {
  isFilterEnabled: boolean;
  /**
   * Both memos below depend on this function, so it should keep its identity between renders; an
   * inline one would make them compute every time.
   */
  filterOn: (item: Item) => string;
  filterText: (value: string) => string;
  /** Told when the editor opens and closes, and once at the start. */
  onEditFilter?: (isEditing: boolean) => void;
  onApplyPress?: (applied: readonly string[]) => void;
}

export function FilterableContentItemListView<Item>({
  items,
  isFilterEnabled,
  filterOn,
  filterText,
  onEditFilter,
  onApplyPress,
  listHeaderComponent,
  ...list
}: FilterableContentItemListViewProps<Item>) {
  const filter = useFilter<string>();
  const { isEditing, selected, pending } = filter;
  // Distinct values in the order of their first appearance: MUSIC, PHOTOS, MUSIC gives two
  // toggles, with unique keys. They come from all the items and not from the shown ones, or an
  // applied filter would remove the other choices from the editor.
  const values = useMemo(() => [...new Set(items.map(filterOn))], [items, filterOn]);
  // An empty selection means no filter, not an empty list.
  const shown = useMemo(
    () => (selected.length === 0 ? items : items.filter((item) => selected.includes(filterOn(item)))),
    [items, selected, filterOn],
  );

  // Calls the newest `onEditFilter` without making it a dependency, so a new callback from the
  // parent doesn't cause another report.
  const report = useEffectEvent((isOpen: boolean) => onEditFilter?.(isOpen));
  useEffect(() => {
    report(isEditing);
  }, [isEditing]);

  return (
    <>
      <ContentItemListView
        {...list}
        items={shown}
        listHeaderComponent={
          <View style={styles.header}>
            {listHeaderComponent}
            {isFilterEnabled && (
              <ContentItemFilterStatusView
                selectedCount={filter.selectedCount}
                onPress={filter.startEditing}
              />
            )}
          </View>
        }
      />
      <ContentItemFilterEditorView
        isVisible={isEditing}
        items={values}
        selectedItems={pending}
        itemText={filterText}
        canApply={filter.canApply}
        onItemPress={(value) => (pending.includes(value) ? filter.deselect(value) : filter.select(value))}
        onDismiss={filter.stopEditing}
        onReset={filter.reset}
        onApply={() => {
          // This only schedules the new state. `pending` below is still the list of this render,
          // the same one that is being applied.
          filter.apply();
          onApplyPress?.(pending);
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({ header: { gap: 16, marginBottom: 16 } });
