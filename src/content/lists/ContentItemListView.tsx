/*
 * Wraps React Native's FlatList and puts the theme's background behind it. Callers pass functions
 * that take the item itself, and the optional parts they leave out reach FlatList as undefined.
 */
import type { ComponentType, ReactElement } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface ContentItemListProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  keyFor: (item: Item) => string;
  listHeaderComponent?: ReactElement;
  /**
   * Drawn between items, not before the first or after the last.
   */
  separator?: ComponentType;
  footer?: ReactElement;
  showsScrollIndicator?: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** A device may have a thousand items: only those within three windows of the visible ones are drawn. */
export const NEAR_THE_WINDOW = { windowSize: 7 };

/**
 * Ids must be unique within a list, as React tells the rows apart by them.
 */
export const keyById = ({ id }: { id: string }) => id;

/**
 * With taps persisting as "handled", a tap on a card works while the keyboard is open.
 */
export function ContentItemListView<Item>(props: ContentItemListProps<Item>) {
  // Stands before props.style below, so a caller's style can override it.
  const { backgroundColor } = useTheme().colors;
  return (
    <FlatList
      {...NEAR_THE_WINDOW}
      data={props.items}
      keyExtractor={props.keyFor}
      renderItem={({ item }) => props.renderItem(item)}
      ListHeaderComponent={props.listHeaderComponent}
      ItemSeparatorComponent={props.separator}
      ListFooterComponent={props.footer}
      showsVerticalScrollIndicator={props.showsScrollIndicator}
      keyboardShouldPersistTaps="handled"
      style={[{ flex: 1, backgroundColor }, props.style]}
      contentContainerStyle={props.contentStyle}
    />
  );
}
