import type { ComponentType } from 'react';
import Svg, { Path } from 'react-native-svg';
import type { CardIconProps } from '@/ui/icons/cardIcons';

/** A picture, or the data of its only path in a square of 40. */
export type MenuDrawing = ComponentType<CardIconProps> | string;

export function MenuIcon({ icon: Icon, ...look }: CardIconProps & { icon: MenuDrawing }) {
  if (typeof Icon !== 'string') return <Icon {...look} />;
  const { width, height, fill } = look;
  return (
    <Svg width={width} height={height} viewBox="0 0 40 40">
      <Path d={Icon} fill={fill} />
    </Svg>
  );
}
