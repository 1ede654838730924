/*
 * Chooses between two presentations of how-to guides. Korvel guides go to a view that is given the
 * navigation object, linked ones to LinkedList, which brings its own actions and overlays.
 */
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LinkedHowToContentItemSubCategoryIcon } from '../categories/subCategoryIcons';
import { KorvelHowToContentItemsView } from '../KorvelHowToContentItemsView';
import { useRequiredParams } from '../parts/useRequiredParams';
import { LinkedItemsView, type LinkedListProps } from './LinkedItemsView';
import { LinkedList } from './LinkedList';

/**
 * Kept at module level because LinkedList takes it as a component: one created during a render
 * would be remounted each time.
 */
const LegacyLinkedHowToContentItemsViews = (props: LinkedListProps) => (
  <LinkedItemsView
    {...props}
    category="HOWTO"
    hasTopics
    SubCategoryIcon={LinkedHowToContentItemSubCategoryIcon}
  />
);

/** The first guide decides how all are shown. */
export function HowToContentItemsScreen({ route }: ScreenProps<'HowToContentItemsScreen'>) {
  const navigation = useAppNavigation();
  const params = useRequiredParams(route.params, 'device', 'contentItems');
  // Missing parameters and an empty list both give undefined here and end at the default, which
  // draws nothing.
  switch (params?.contentItems[0]?.type) {
    case 'KorvelHowToContentItem':
      return <KorvelHowToContentItemsView {...route.params} navigation={navigation} />;
    case 'LinkedHowToContentItem':
      return (
        <LinkedList {...route.params} Presenter={LegacyLinkedHowToContentItemsViews} knowsPdfs={false} />
      );
    default:
      return null;
  }
}
