import type { LucideIcon } from 'lucide-react-native';
import { type IconComponent, type IconProps, lineIcon } from '@/ui/icons/icon';
import type { ColorToken } from '@/ui/theme/colorTokens';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** A line icon that has a colour of the theme unless it is given another. */
export function themedIcon(drawing: LucideIcon, color: ColorToken): IconComponent {
  const Icon = lineIcon(drawing);
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each icon, while modules load
  const ThemedIcon = ({ fill, ...icon }: IconProps) => {
    const { colors } = useTheme();
    return <Icon {...icon} fill={fill ?? colors[color]} />;
  };
  return ThemedIcon;
}
