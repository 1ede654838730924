/*
 * Draws an arrow head that can point four ways by turning a single line icon, coloured by the
 * theme unless the caller gives a colour.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import type { StyleProp, ViewStyle } from 'react-native';
import { useTheme } from '../theme/ThemeProvider';
import { lineIcon } from './icon';

const ArrowHead = lineIcon(ChevronRight);

/**
 * Clockwise turns from the icon's own direction, right: "down" is a quarter turn, 90deg.
 */
const turns = { right: '0deg', down: '90deg', left: '180deg', up: '270deg' };

interface ChevronProps {
  direction?: keyof typeof turns;
  color?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** Marks what a press opens. */
export function Chevron({ direction = 'right', color, size, style }: ChevronProps) {
  const { chevronColor } = useTheme().colors;
  return (
    <ArrowHead
      width={size}
      height={size}
      fill={color ?? chevronColor}
      style={[style, { transform: [{ rotate: turns[direction] }] }]}
    />
  );
}
