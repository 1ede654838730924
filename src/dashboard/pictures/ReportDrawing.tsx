/*
 * Draws a small bar chart with a tick badge at its upper right, in the theme's main color.
 */
import Svg, { Rect } from 'react-native-svg';
import { TickBadge } from '@/ui/illustrations/pieces/signs';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Heights count upwards from y = 50, so 37 puts the last bar's top at 13. They are the React keys
 * too and must stay distinct.
 */
const months = [14, 22, 18, 29, 25, 37];

/** What was found, month by month, up to today's good result. */
export function ReportDrawing() {
  const { primaryMain } = useTheme().colors;
  return (
    <Svg width={134} height={52} viewBox="0 0 134 52" aria-hidden>
      {months.map((height, index) => (
        <Rect
          key={height}
          x={index * 20}
          y={50 - height}
          width={13}
          height={height}
          rx={4}
          fill={primaryMain}
          opacity={index === months.length - 1 ? 1 : 0.35}
        />
      ))}
      <TickBadge x={121} y={12} size={20} color={primaryMain} />
    </Svg>
  );
}
