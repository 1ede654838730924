/*
 * Draws a line as the bottom border of an empty view that stretches across its parent.
 */
import { type ColorValue, View } from 'react-native';
import { styled, theme } from '../theme/styled';

interface SeparatorProps {
  color?: ColorValue;
  /**
   * Leaves 16 points free on this side; without it the line reaches the edge.
   */
  intentLeft?: boolean;
  intentRight?: boolean;
}

export const Separator = styled(
  View,
  { alignSelf: 'stretch', borderBottomWidth: 1 },
  ({ color, intentLeft, intentRight }: SeparatorProps) => ({
    borderBottomColor: color ?? theme.colors.separatorColor,
    marginLeft: intentLeft ? 16 : 0,
    marginRight: intentRight ? 16 : 0,
  }),
);
