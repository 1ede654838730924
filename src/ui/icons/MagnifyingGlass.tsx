/*
 * Draws a search sign at a fixed 32 by 32, in the theme's white unless `fill` is given.
 */
import Search from 'lucide-react-native/icons/search';
import { useTheme } from '../theme/ThemeProvider';
import { lineIcon } from './icon';

const SearchIcon = lineIcon(Search);

export function MagnifyingGlass({ fill }: { fill?: string }) {
  const { colors } = useTheme();
  return <SearchIcon width={32} height={32} fill={fill ?? colors.white} />;
}
