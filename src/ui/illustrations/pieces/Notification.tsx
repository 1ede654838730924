import type { PropsWithChildren } from 'react';
import { Circle, G, Rect } from 'react-native-svg';
import { usePictureColors } from './pictureColors';

interface NotificationProps {
  x: number;
  y: number;
  width: number;
}

/** A message of the system, 52 high. What stands inside is drawn around the middle of its round sign. */
export function Notification({ x, y, width, children }: PropsWithChildren<NotificationProps>) {
  const colors = usePictureColors();
  return (
    <G transform={`translate(${x} ${y})`}>
      <Rect y={4} width={width} height={52} rx={16} fill={colors.ink} opacity={0.16} />
      <Rect width={width} height={52} rx={16} fill={colors.white} />
      <Rect x={54} y={16} width={width - 94} height={6.5} rx={3.2} fill={colors.ink} />
      <Rect x={54} y={29} width={width - 72} height={6} rx={3} fill={colors.light} />
      <Circle cx={28} cy={26} r={17} fill={colors.main} />
      <G transform="translate(28 26)">{children}</G>
    </G>
  );
}
