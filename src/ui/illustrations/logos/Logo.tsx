import type { PropsWithChildren } from 'react';
import Svg, { Path } from 'react-native-svg';
import { words } from './words';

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

export const Word = ({ text, color, y = 0 }: { text: keyof typeof words; color: string; y?: number }) => (
  <Path d={words[text]} transform={`translate(0 ${y}) scale(0.1)`} fill={color} />
);
