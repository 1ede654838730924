/*
 * Draws a number in a small circle whose colour depends on whether it is above zero. Zero is still
 * drawn, on grey, so a caller that wants no circle then must leave it out.
 */
import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { styled, theme } from '../theme/styled';

interface NotificationCircleProps {
  count: number;
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** How much there is to look at. */
export const NotificationCircle = ({ count, containerStyle, labelStyle }: NotificationCircleProps) => (
  <Circle isUrgent={count > 0} style={containerStyle}>
    <Count style={labelStyle}>{count}</Count>
  </Circle>
);

/**
 * A radius of 16 keeps it round up to 32 across, the size that `CategoryCard` sets.
 */
const Circle = styled(
  View,
  { width: 20, height: 20, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  ({ isUrgent }: { isUrgent: boolean }) => ({
    backgroundColor: isUrgent ? theme.colors.statusWarning : '#e7e7e7',
  }),
);
const Count = styled(Text, { fontSize: 12, fontWeight: '500', color: theme.colors.countColor });
