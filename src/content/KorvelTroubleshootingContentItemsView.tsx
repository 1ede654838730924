/*
 * Lists guides in the order of their titles and hands the tapped one to the optional onItemPress.
 */
import { useMemo } from 'react';
import type { ContentItem } from '@/config/contentItem';
import { HorizontalCard } from '@/ui/cards/HorizontalCard';
import { ContentItemListView, keyById } from './lists/ContentItemListView';

interface KorvelTroubleshootingContentItemsViewProps {
  content: readonly ContentItem[];
  onItemPress?: (item: ContentItem) => void;
}

/**
 * Gives 1, -1 or 0 from the lowercased titles, so case doesn't count: "Reset" against "battery" is
 * 1 - 0 = 1 and goes after it.
 */
function byTitle(one: ContentItem, other: ContentItem): number {
  const [first, second] = [one.title.toLowerCase(), other.title.toLowerCase()];
  return Number(first > second) - Number(first < second);
}

/** Our own troubleshooting guides, from A to Z. */
export function KorvelTroubleshootingContentItemsView({
  content,
  onItemPress,
}: KorvelTroubleshootingContentItemsViewProps) {
  // Sorts a copy, because sort works in place and would reorder the caller's array.
  const sorted = useMemo(() => [...content].sort(byTitle), [content]);
  return (
    <ContentItemListView
      items={sorted}
      keyFor={keyById}
      contentStyle={{ padding: 12 }}
      renderItem={(item) => <HorizontalCard header={item.title} onPress={() => onItemPress?.(item)} />}
    />
  );
}
