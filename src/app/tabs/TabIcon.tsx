/*
 * Draws a tab's icon as one SVG path in the given colour. The names of the drawings form the
 * TabIconName type, so adding a drawing also allows its name in a tab's definition.
 */
import type { ReactNode } from 'react';
import Svg, { Path } from 'react-native-svg';

/**
 * Coordinates lie in a box of 32 by 32, matching the viewBox; size scales the result. Inner
 * outlines, such as the screen of Device, become holes through the evenodd rule.
 */
const drawings = {
  Dashboard: 'M4 15.2 16 5l12 10.2V27a1 1 0 0 1-1 1h-7.5v-8h-7v8H5a1 1 0 0 1-1-1z',
  Device:
    'M10 2h12a3 3 0 0 1 3 3v22a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3zm0 4v18h12V6zm6 19.4a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8z',
  MyDevices:
    'M5 5h18a2 2 0 0 1 2 2v3h-3V8H6v12h9v3h-2v2h2v3H8v-3h2v-2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zm14 7h8a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-8a2 2 0 0 1-2-2V14a2 2 0 0 1 2-2zm1 3v8h6v-8z',
  Extras: 'M4 4h10v10H4zm14 0h10v10H18zM4 18h10v10H4zm19-1 6 6-6 6-6-6z',
  Privacy:
    'M16 2 27 6v9c0 7-4.6 12.2-11 15C9.600 27.200 5 22 5 15V6zm-1.600 19 8-8.400-2.200-2-5.900 6.300-2.700-2.700-2 2.100z',
  Policy:
    'M8 2h11l7 7v20a1 1 0 0 1-1 1H8a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2zm2 11v2.500h12V13zm0 5v2.500h12V18zm0 5v2.500h8V23z',
} as const;

export type TabIconName = keyof typeof drawings;

export function TabIcon({
  name,
  color,
  size = 32,
}: {
  name: string;
  color: string;
  size?: number;
}): ReactNode {
  // The name is a plain string, so one without a drawing gets the Dashboard icon.
  const drawing = drawings[name as TabIconName] ?? drawings.Dashboard;
  return (
    <Svg width={size} height={size} viewBox="0 0 32 32">
      <Path d={drawing} fill={color} fillRule="evenodd" />
    </Svg>
  );
}
