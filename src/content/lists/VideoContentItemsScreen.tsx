/*
 * Shows a device's videos through LinkedList, with a topic on each card and a filter by topic.
 */
import type { ScreenProps } from '@/config/routes';
import { LinkedVideoContentItemSubCategoryIcon } from '../categories/subCategoryIcons';
import { useRequiredParams } from '../parts/useRequiredParams';
import { LinkedItemsView, type LinkedListProps } from './LinkedItemsView';
import { LinkedList } from './LinkedList';

const VideoContentItemsScreenView = (props: LinkedListProps) => (
  <LinkedItemsView
    {...props}
    category="VIDEOS"
    hasTopics
    SubCategoryIcon={LinkedVideoContentItemSubCategoryIcon}
  />
);

export function VideoContentItemsScreen({ route }: ScreenProps<'VideoContentItemsScreen'>) {
  // Leaving out trendingContentItems closes the screen, so a caller with none to show must pass an
  // empty list.
  const params = useRequiredParams(route.params, 'device', 'contentItems', 'trendingContentItems');
  return params && <LinkedList {...params} Presenter={VideoContentItemsScreenView} />;
}
