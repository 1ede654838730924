/*
 * Maps a content category to its icon, drawn in the given colour at a size of 24 and hidden from
 * screen readers.
 */
import InternalContent from 'lucide-react-native/icons/book-open-text';
import Video from 'lucide-react-native/icons/circle-play';
import LinkOut from 'lucide-react-native/icons/external-link';
import { keepsSize } from '@/ui/icons/icon';

const iconByCategory = new Map([
  ['tutorial', InternalContent],
  ['how-to', InternalContent],
  ['troubleshooting', InternalContent],
  ['user-manual', LinkOut],
  ['lifestyle', LinkOut],
  ['video', Video],
]);

export function ContentSearchCategoryIcon({ category, color }: { category: string; color: string }) {
  // A category that is not in the map gives undefined, and nothing is drawn.
  const Icon = iconByCategory.get(category);
  return Icon && <Icon size={24} strokeWidth={1.6} color={color} style={keepsSize} aria-hidden />;
}
