/*
 * Hands the theme down through React context. Without a `ThemeProvider` above, `useTheme` yields
 * `DefaultTheme`; a nested provider with no `theme` returns to it too.
 */
import { createContext, type PropsWithChildren, useContext } from 'react';
import { PortalHost } from '../portal/Portal';
import { DefaultTheme, type ThemeRecord } from './themes';

const Theme = createContext<ThemeRecord>(DefaultTheme);

export const useTheme = (): ThemeRecord => useContext(Theme);

export function ThemeProvider({
  theme = DefaultTheme,
  children,
}: PropsWithChildren<{ theme?: ThemeRecord }>) {
  return (
    <Theme value={theme}>
      <PortalHost>{children}</PortalHost>
    </Theme>
  );
}
