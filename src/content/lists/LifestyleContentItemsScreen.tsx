/*
 * Shows lifestyle content as a linked list with topics, together with a first-time disclosure
 * whose state comes from its own hook. Both are drawn only when the required parameters are there.
 */
import type { ScreenProps } from '@/config/routes';
import { LinkedLifestyleContentItemSubCategoryIcon } from '../categories/subCategoryIcons';
import { useContentSdkFirstTimeDisclosureAsyncStorage } from '../overlays/firstTimeFlags';
import { FirstTimeDisclosure } from '../overlays/LifestyleDisclosureModal';
import { useRequiredParams } from '../parts/useRequiredParams';
import { LinkedItemsView, type LinkedListProps } from './LinkedItemsView';
import { LinkedList } from './LinkedList';

const LifestyleContentItemsScreenView = (props: LinkedListProps) => (
  <LinkedItemsView
    {...props}
    category="LIFESTYLE"
    hasTopics
    SubCategoryIcon={LinkedLifestyleContentItemSubCategoryIcon}
  />
);

export function LifestyleContentItemsScreen({ route }: ScreenProps<'LifestyleContentItemsScreen'>) {
  // The trending items must be given, though the list may be empty.
  const params = useRequiredParams(route.params, 'device', 'contentItems', 'trendingContentItems');
  // Called before the early return, since React needs the same hooks in the same order on every
  // render.
  const disclosure = useContentSdkFirstTimeDisclosureAsyncStorage();
  if (!params) return null;
  return (
    <>
      <LinkedList {...params} Presenter={LifestyleContentItemsScreenView} />
      <FirstTimeDisclosure {...disclosure} />
    </>
  );
}
