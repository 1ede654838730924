/*
 * Checks the header's options by themselves and then in a running stack with the settings button.
 * The simulated phone supplies the screen reader's state and records where its focus goes, and the
 * navigation ref tells which route is open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { PixelRatio, Text } from 'react-native';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { ThemeProvider } from '../theme/ThemeProvider';
import { themes } from '../theme/themes';
import { headerOptions } from './headerOptions';
import { SettingsButton } from './SettingsButton';
import { useDefaultScreenOptions } from './useDefaultScreenOptions';

beforeEach(() => phone.reset());
// Takes the faked font scale away again, so that later tests measure the real one.
afterEach(() => jest.restoreAllMocks());

// The height is 90 times the damped scale: 105 is 90 × 7/6 and 112.5 is 90 × 1.25. At the usual
// size no height is set, and `toEqual` treats the missing key like undefined.
test.each([
  [1, undefined],
  [1.5, 105],
  [2, 112.5],
])('at a text size of %d the header is %d high', async (fontScale, height) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale);
  const { result } = await renderHook(useDefaultScreenOptions);
  expect(result.current.headerStyle).toEqual({ backgroundColor: '#0070B9', height });
});

const Stack = createNativeStackNavigator();

/**
 * A component because the options come from a hook, which has to run below the theme provider to
 * see its colours.
 */
function Stacks() {
  const options = useDefaultScreenOptions();
  return (
    <Stack.Navigator screenOptions={{ ...options, headerRight: () => <SettingsButton /> }}>
      <Stack.Screen name="DashboardScreen" options={{ title: 'Dashboard' }}>
        {() => <Text>Plan</Text>}
      </Stack.Screen>
      <Stack.Screen name="SettingsStackNavigator">{() => <Text>Sections</Text>}</Stack.Screen>
    </Stack.Navigator>
  );
}

const openStacks = () =>
  render(
    <ThemeProvider theme={themes.soltavi}>
      <NavigationContainer ref={navigationRef}>
        <Stacks />
      </NavigationContainer>
    </ThemeProvider>,
  );

// The settings are a plain screen here, so the nested target stays readable in the route's params.
test('the settings button opens the settings without the tab bar', async () => {
  await openStacks();
  await fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'SettingsStackNavigator',
    params: { screen: 'Settings', params: { isTabBarShown: false } },
  });
});

// The fake clock and the screen reader have to be on before the stack opens: the title with the
// focus effect is used only for a screen reader, and its timer starts on focus. Nothing is focused
// after 249 milliseconds; one more completes the 250.
test('the screen reader goes to the title of the screen that comes to the front', async () => {
  jest.useFakeTimers();
  phone.change({ isScreenReaderOn: true });
  await openStacks();
  expect(screen.getByRole('header', { name: 'Dashboard' })).toHaveStyle({ color: '#000000DE' });
  await act(async () => jest.advanceTimersByTime(249));
  expect(phone.received.focused).toHaveLength(0);
  await act(async () => jest.advanceTimersByTime(1));
  expect(phone.received.focused).toHaveLength(1);
  jest.useRealTimers();
});

// The height is the iOS header's 44 plus the inset of 47, which makes 91.
test('a header of its own colours reaches under the status bar', () => {
  const screenProps = {
    topInset: 47,
    headerTintColor: 'red',
    headerTitleColor: 'green',
    navigationBar: 'blue',
  };
  expect(headerOptions({ screenProps })).toMatchObject({
    headerTintColor: 'red',
    headerTitleStyle: { color: 'green' },
    headerStyle: { backgroundColor: 'blue', height: 91 },
  });
});
