/*
 * Checks which colours an app starts with for a given tenant and device scheme, and how `styled`
 * resolves its values inside and outside a provider. The first part loads the theme modules anew
 * for each case, because they fix their colours at import; the second uses the modules imported
 * above.
 */
import { render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { styled, theme } from './styled';
import { ThemeProvider } from './ThemeProvider';
import { DefaultTheme, themes } from './themes';

type Start = { tenant: 'qb3' | 'home' | 'soltavi' | 'z418'; scheme: 'light' | 'dark' };

/** What the theme modules say in an app that starts for this tenant on a device with this colour scheme. */
function startWith({ tenant, scheme }: Start) {
  // Filled in by the callback below, which `isolateModules` runs before it returns.
  let started = {};
  jest.isolateModules(() => {
    process.env.TENANT = tenant;
    jest.doMock('react-native/Libraries/Utilities/Appearance', () => ({ getColorScheme: () => scheme }));
    // The tenant and the mocked scheme must be set before this line: the modules read them while
    // loading, and a later change would have no effect.
    const { colors, isDarkThemeEnable: followsDevice } = (require('./themes') as typeof import('./themes'))
      .themes[tenant];
    const { isDarkThemeEnable } = require('./isDarkThemeEnable') as typeof import('./isDarkThemeEnable');
    const { primary, navigationBar, divider } = colors;
    started = { primary, navigationBar, divider, followsDevice, isDark: isDarkThemeEnable() };
  });
  return started;
}

afterEach(() => {
  delete process.env.TENANT;
});

/**
 * What the cases that show light colours share; a case that follows the device overrides
 * `followsDevice` after the spread.
 */
const light = { divider: undefined, followsDevice: false, isDark: false };

test.each<[Start, object]>([
  [
    { tenant: 'qb3', scheme: 'dark' },
    {
      primary: '#80B7DC',
      navigationBar: '#2D2D2D',
      divider: 'rgba(255,255,255,0.3)',
      followsDevice: true,
      isDark: true,
    },
  ],
  [
    { tenant: 'qb3', scheme: 'light' },
    { ...light, primary: '#0070B9', navigationBar: '#0070B9', followsDevice: true },
  ],
  [
    { tenant: 'home', scheme: 'dark' },
    { ...light, primary: '#0070B9', navigationBar: '#0070B9' },
  ],
  [
    { tenant: 'soltavi', scheme: 'dark' },
    { ...light, primary: '#E60000', navigationBar: '#EEEEEE' },
  ],
  [
    { tenant: 'z418', scheme: 'light' },
    { ...light, primary: '#E10074', navigationBar: '#E10074' },
  ],
])('%j', (start, expected) => {
  expect(startWith(start)).toEqual(expected);
});

/**
 * `edge` takes an accessor, not a colour, to show that accessors returned by the varying part are
 * resolved as well.
 */
const Box = styled(
  View,
  { backgroundColor: theme.colors.primary, borderRadius: theme.styles.borderRadius, opacity: 0.5 },
  ({ edge }: { edge?: typeof theme.colors.primary }) => ({ borderColor: edge ?? theme.colors.separator }),
);

test('a styled view follows the nearest provider, and its caller has the last word', async () => {
  await render(
    <>
      <Box testID="alone" />
      <ThemeProvider theme={themes.z418}>
        <Box testID="provided" edge={theme.colors.navigationBar} style={{ opacity: 1 }} />
      </ThemeProvider>
    </>,
  );
  // With no provider the context's default applies, and '14px' has become the number 14.
  expect(screen.getByTestId('alone')).toHaveStyle({
    backgroundColor: DefaultTheme.colors.primary,
    borderColor: '#dddddd',
    borderRadius: 14,
    opacity: 0.5,
  });
  // The caller's style comes last in the array, so its opacity of 1 beats the 0.5 of the template.
  expect(screen.getByTestId('provided')).toHaveStyle({
    backgroundColor: '#E10074',
    borderColor: '#E10074',
    opacity: 1,
  });
});
