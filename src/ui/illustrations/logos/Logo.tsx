import type { PropsWithChildren } from 'react';
import Svg, { Path } from 'react-native-svg';

export interface LogoProps {
  width: number;
  height: number;
}

/** Carriers keep their own colours: a logo takes none from the theme. */
export const Logo = ({ children, ...room }: PropsWithChildren<LogoProps>) => (
  <Svg {...room} viewBox="0 0 130 80">
    {children}
  </Svg>
);

export const Word = ({ outline, color, y = 0 }: { outline: string; color: string; y?: number }) => (
  <Path d={outline} transform={`translate(0 ${y}) scale(0.1)`} fill={color} />
);
