/*
 * Groups how-to guides by sub-category and lists one card for each group. A tap opens the topic's
 * screen with the group's guides, its sub-category and the device as parameters; without a
 * navigation prop it does nothing.
 */
import { useMemo } from 'react';
import type { ContentDevice, ContentItem } from '@/config/contentItem';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import { ContentItemCard } from './guides/ContentItemCard';
import { ContentItemListView } from './lists/ContentItemListView';

interface KorvelHowToContentItemsViewProps {
  contentItems: readonly ContentItem[];
  device: ContentDevice;
  navigation?: Pick<AppNavigation, 'navigate'>;
}

/**
 * Topics keep the order in which they first appear, as a Map does: SETTINGS, none, SETTINGS gives
 * SETTINGS with two guides, then UNKNOWN with one. No topic comes twice, so its name can serve as
 * the list key.
 */
function byTopic(guides: readonly ContentItem[]) {
  const groups = new Map<string, ContentItem[]>();
  for (const guide of guides) {
    const topic = guide.subCategory ?? 'UNKNOWN';
    if (!groups.has(topic)) groups.set(topic, []);
    groups.get(topic)?.push(guide);
  }
  return [...groups].map(([subcategory, contentItems]) => ({ subcategory, contentItems }));
}

/** Our own how-to guides, one card a topic. */
export function KorvelHowToContentItemsView({
  contentItems,
  device,
  navigation,
}: KorvelHowToContentItemsViewProps) {
  const topics = useMemo(() => byTopic(contentItems), [contentItems]);
  return (
    <ContentItemListView
      items={topics}
      keyFor={({ subcategory }) => subcategory}
      contentStyle={{ padding: 12 }}
      renderItem={(topic) => (
        <ContentItemCard
          content={topic.contentItems}
          onKorvelHowToSubCategoryPress={() =>
            navigation?.navigate('KorvelHowToSubCategoryItemsListScreen', { ...topic, device })
          }
        />
      )}
    />
  );
}
