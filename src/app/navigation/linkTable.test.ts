/*
 * Checks the link table both ways: `resolvePath` from a link's path to a tab, screen and
 * parameters, and `pathOf` from a screen back to its address.
 */
import { pathOf, resolvePath } from './linkTable';

// Each row holds path, tab, screen and parameters. For `action=a%20b&email=x` the query is decoded
// to `a b`, and `email` is dropped because the dashboard lists `action` alone.
test.each([
  [
    'home/extras/ExtraScreen/?action=openAntivirus',
    'ToolsStackNavigator',
    'ExtraScreen',
    { action: 'openAntivirus' },
  ],
  ['/features/speed_check?speedCheckUrl=https://evil.example', 'ToolsStackNavigator', 'SpeedTestScreen', {}],
  ['/features/speed_check', 'ToolsStackNavigator', 'SpeedTestScreen', {}],
  ['home/extras', 'ToolsStackNavigator', 'ExtraScreen', {}],
  // With that parameter it would start a restore.
  ['home/extras/restore/progress?fromScreen=x', 'ToolsStackNavigator', 'RestoreInProgress', {}],
  [
    'home/dashboard/qb3/dashboard_screen?action=a%20b&email=x',
    'DashboardStackNavigator',
    'DashboardScreen',
    { action: 'a b' },
  ],
  ['home/dashboard/qbhome/dashboard_screen', 'DashboardStackNavigator', 'DashboardScreen', {}],
  // The tab's own page, which nothing leads back from.
  ['home/my_devices/qb3/devices', 'DeviceStackNavigator', 'PostRegistrationScreen', {}],
  // An iPhone has no antivirus.
  ['features/antivirus?action=other', 'ToolsStackNavigator', 'ExtraScreen', {}],
])('%s opens its screen with the parameters that it takes', (path, tab, screen, params) => {
  // `toEqual` also fails on an extra parameter, so `{}` proves that the link's others were
  // dropped.
  expect(resolvePath(path)).toEqual({ tab, screen, params });
});

// Plain objects inherit `constructor`, so looking it up in the table object would find a function;
// the `Map` in `resolvePath` doesn't.
test.each(['', 'home', 'features/unknown', 'constructor'])('“%s” opens nothing', (path) => {
  expect(resolvePath(path)).toBeUndefined();
});

test('an address shows a screen’s link, never a folder', () => {
  expect(pathOf('ExtraScreen')).toBe('home/extras/ExtraScreen');
  expect(pathOf('MFACodeScreen')).toBeUndefined();
  expect(pathOf('SpeedTestScreen')).toBeUndefined();
});
