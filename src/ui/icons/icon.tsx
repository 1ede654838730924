import type { LucideIcon } from 'lucide-react-native';
import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface IconProps {
  width?: number;
  height?: number;
  fill?: string;
  style?: StyleProp<ViewStyle>;
}

export type IconComponent = ComponentType<IconProps>;

/** Browsers would shrink an icon beside a long text. */
export const keepsSize: ViewStyle = { flexShrink: 0 };

/** An icon of the line set that takes its colour as `fill`, as all icons here do. */
export const lineIcon = (Icon: LucideIcon): IconComponent => {
  const LineIcon = ({ width = 24, height = 24, fill = '#000', style }: IconProps) => (
    <Icon width={width} height={height} color={fill} style={[keepsSize, style]} aria-hidden />
  );
  return LineIcon;
};
