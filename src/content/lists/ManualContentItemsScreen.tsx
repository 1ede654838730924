/*
 * Shows a device's manuals as a linked list whose cards are titled by the kind of manual, not by
 * the item's title. The subCategory thus gives a card both its title and its icon, and with topics
 * left off there is neither a subtitle nor a filter.
 */
import UserGuide from 'lucide-react-native/icons/book-open-text';
import QuickStartGuide from 'lucide-react-native/icons/rocket';
import EnergyGuide from 'lucide-react-native/icons/zap';
import type { ContentItem } from '@/config/contentItem';
import type { ScreenProps } from '@/config/routes';
import { subCategoryIcon } from '../categories/subCategoryIcons';
import { LinkedManualContentItemSubCategory as kinds } from '../categories/subCategoryLabels';
import { useRequiredParams } from '../parts/useRequiredParams';
import { LinkedItemsView, type LinkedListProps } from './LinkedItemsView';
import { LinkedList } from './LinkedList';

const iconByKind = new Map([
  ['ENERGY_GUIDE', EnergyGuide],
  ['QUICK_START_GUIDE', QuickStartGuide],
  ['USER_GUIDE', UserGuide],
]);

const LinkedManualContentItemSubCategoryIcon = subCategoryIcon(iconByKind);

/**
 * USER_GUIDE gives 'User Manual'; a kind that the table lacks gets the title for UNKNOWN.
 */
const kindOf = ({ subCategory = '' }: ContentItem) => kinds[subCategory] ?? kinds.UNKNOWN;

const ManualContentItemsScreenView = (props: LinkedListProps) => (
  <LinkedItemsView
    {...props}
    category="MANUALS"
    cardTitle={kindOf}
    SubCategoryIcon={LinkedManualContentItemSubCategoryIcon}
  />
);

export function ManualContentItemsScreen({ route }: ScreenProps<'ManualContentItemsScreen'>) {
  const params = useRequiredParams(route.params, 'device', 'contentItems');
  // Without its parameters the screen draws nothing. knowsPdfs keeps its default of true here, so
  // PDFs open in the PDF viewer.
  return params && <LinkedList {...params} Presenter={ManualContentItemsScreenView} />;
}
