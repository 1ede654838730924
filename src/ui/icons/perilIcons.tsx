/*
 * Turns lists of path outlines into line icons that share one look: no fill, round ends and a
 * stroke in the theme's icon colour. `makeIcon` runs once per icon while the module loads, and the
 * component it returns does the drawing. That component doesn't read the `fill` of `IconProps`, so
 * passing one changes nothing.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import { type IconComponent, type IconProps, keepsSize } from './icon';

/** An icon of lines in the theme's icon colour. */
export function makeIcon(paths: readonly string[], viewBox = '0 0 32 32', strokeWidth = 2): IconComponent {
  // biome-ignore lint/correctness/noComponentHookFactories: called once for each icon, while modules load
  const Icon = ({ style, width = 32, height = 32 }: IconProps) => {
    // The hook belongs in the component, not in `makeIcon`, which runs outside any render; here
    // the icon also follows a change of theme.
    const stroke = useTheme().colors.defaultIconColor;
    // The outline serves as the key, so an icon must not list the same path twice.
    return (
      <View style={[keepsSize, style]} aria-hidden>
        <Svg width={width} height={height} viewBox={viewBox}>
          {paths.map((d) => (
            <Path
              key={d}
              d={d}
              fill="none"
              stroke={stroke}
              strokeWidth={strokeWidth}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          ))}
        </Svg>
      </View>
    );
  };
  return Icon;
}

export const AccidentalDamage = makeIcon([
  'M17.5 2.5l9.5 3.5a2 2 0 0 1 1.2 2.6l-5.7 15.5a2 2 0 0 1-2.6 1.2l-9.5-3.5a2 2 0 0 1-1.2-2.6l5.7-15.5a2 2 0 0 1 2.6-1.2ZM21 24.5l-3-6 2.5-2.5-1.5-4M9 4 7 9.5M4.5 8 3 12M16 28.5l-2.5 1.5M21.5 29v1.5M26 27l2.5 1.5',
]);

export const HardwareService = makeIcon([
  'M27.5 9.5a7 7 0 0 1-9.3 8L9 26.7A2.6 2.6 0 0 1 5.3 23l9.2-9.2a7 7 0 0 1 8-9.3L18 9l1 4 4 1Z',
]);

export const Loss = makeIcon([
  'M16 29.5C10 23 6.5 17.5 6.5 12.5a9.5 9.5 0 0 1 19 0c0 5-3.5 10.5-9.5 17ZM12.5 12.5a3.5 3.5 0 1 0 7 0 3.5 3.5 0 1 0-7 0Z',
]);

export const ScreenDamage = makeIcon([
  'M10 2h12a3 3 0 0 1 3 3v22a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V5a3 3 0 0 1 3-3ZM16 9l4.5 1.7v4c0 2.8-1.8 4.7-4.5 5.8-2.7-1.1-4.5-3-4.5-5.8v-4ZM14 26h4',
]);

export const PowerSurge = makeIcon(['M19 2.5 7 18h8l-2 11.5L25 14h-8Z']);

export const MechanicalBreakdown = makeIcon([
  'M13.4 6.3 13.9 2.7 18.1 2.7 18.6 6.3 21 7.3 23.9 5.1 26.9 8.1 24.7 11 25.7 13.4 29.3 13.9 29.3 18.1 25.7 18.6 24.7 21 26.9 23.9 23.9 26.9 21 24.7 18.6 25.7 18.1 29.3 13.9 29.3 13.4 25.7 11 24.7 8.1 26.9 5.1 23.9 7.3 21 6.3 18.6 2.7 18.1 2.7 13.9 6.3 13.4 7.3 11 5.1 8.1 8.1 5.1 11 7.3ZM12 16a4 4 0 1 0 8 0 4 4 0 1 0-8 0Z',
]);

/**
 * The box of 16 by 21 is scaled by 32/21, about 1.52, to fit the default 32 by 32. The stroke of
 * 1.3 thus comes out near 2, like that of the other icons.
 */
export const documentClaim = makeIcon(
  [
    'M6 1v4.5H1',
    'M6 1h8a1 1 0 0 1 1 1v17a1 1 0 0 1-1 1H2a1 1 0 0 1-1-1V5.5ZM4 9.5h.1M7 9.5h5M4 13h.1M7 13h5M4 16.5h.1M7 16.5h5',
  ],
  '0 0 16 21',
  1.3,
);
