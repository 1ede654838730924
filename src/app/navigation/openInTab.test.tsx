/*
 * Runs `findInTabs` and `openIncomingLinks` against real navigators whose screens are empty. A
 * call to `navigate` that no navigator around the current screen handles reaches `findInTabs`
 * through the container, and `path` then reads the outcome from the navigation state. `findInTabs`
 * asks `hasScreen`, not these stacks, which tab has a screen, so the names used here have to agree
 * with its answers.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { type AppStore, provideStore } from '@/services/appStore';
import { navigate, navigationRef } from '@/services/navigation/navigationRef';
import { openIncomingLinks } from './openIncomingLinks';
import { findInTabs } from './openInTab';

const Root = createNativeStackNavigator();
const Bar = createBottomTabNavigator();
const Nothing = () => null;

/**
 * The navigator is created once per call, outside the returned component. Created while rendering,
 * it would be a new component type each time, and its state would be lost. The first name is the
 * stack's first screen.
 */
const stackOf = (...names: string[]) => {
  const Stack = createNativeStackNavigator();
  return () => (
    <Stack.Navigator>
      {names.map((name) => (
        <Stack.Screen key={name} name={name} component={Nothing} />
      ))}
    </Stack.Navigator>
  );
};
const Dashboard = stackOf('DashboardScreen', 'ClaimsPrimer');
/**
 * `ClaimsPrimer` is in both stacks, so which tab opens it depends on the order of the search.
 */
const Tools = stackOf('ExtraScreen', 'GetStarted', 'SpeedTestScreen', 'ClaimsPrimer');
const Tabs = () => (
  <Bar.Navigator>
    <Bar.Screen name="DashboardStackNavigator" component={Dashboard} />
    <Bar.Screen name="ToolsStackNavigator" component={Tools} />
  </Bar.Navigator>
);

const openApp = () =>
  render(
    <NavigationContainer ref={navigationRef} onUnhandledAction={findInTabs}>
      <Root.Navigator>
        <Root.Screen name="DefaultTabNavigator" component={Tabs} />
        <Root.Screen name="SettingsStackNavigator" component={Nothing} />
      </Root.Navigator>
    </NavigationContainer>,
  );

/** The open routes from the root to the screen in front, each with what lies beneath it. */
function path(): string[] {
  const names: string[] = [];
  let state = navigationRef.getRootState() as ReturnType<typeof navigationRef.getRootState> | undefined;
  // Ends at a route without a state of its own: a plain screen, or a navigator that hasn't been
  // drawn yet.
  while (state) {
    const { routes, index, type } = state;
    // A tab navigator keeps all its tabs in `routes`, so only the one in front counts. A stack's
    // routes are all open, lowest first, as in `ExtraScreen < GetStarted`.
    names.push((type === 'tab' ? [routes[index]] : routes).map((route) => route?.name).join(' < '));
    state = routes[index]?.state as typeof state;
  }
  return names;
}
/**
 * `findInTabs` imports `hasScreen` before it navigates, so the state may change only after
 * `navigate` has returned.
 */
const leadsTo = (...names: string[]) => waitFor(() => expect(path()).toEqual(names));

provideStore({ getState: () => ({ navigation: { navigator: 'Tabs' } }) } as unknown as AppStore);
beforeEach(() => phone.reset());

test('a screen of a tab that was never open is reached, with the tab’s first screen beneath it', async () => {
  await openApp();
  await act(() => navigate('GetStarted'));
  await leadsTo('DefaultTabNavigator', 'ToolsStackNavigator', 'ExtraScreen < GetStarted');
});

// With the tools in front, `shownTabs` turns the order to tools, dashboard. Without that turn the
// dashboard would be asked first and would open its own `ClaimsPrimer`.
test('from the settings over the tabs, the tab that was in front comes first', async () => {
  await openApp();
  await act(() => navigate('ToolsStackNavigator', { screen: 'ExtraScreen' }));
  await act(() => navigate('SettingsStackNavigator'));
  await act(() => navigate('ClaimsPrimer', { uri: '', integration: '' }));
  await leadsTo('DefaultTabNavigator', 'ToolsStackNavigator', 'ExtraScreen < ClaimsPrimer');

  await act(() => navigate('DashboardStackNavigator'));
  await act(() => navigate('ToolsStackNavigator', { screen: 'ExtraScreen' }));
  // `ClaimsPrimer` has to be gone, not covered by a second `ExtraScreen`.
  await leadsTo('DefaultTabNavigator', 'ToolsStackNavigator', 'ExtraScreen');
});

test('links that came before there were tabs open in turn, and later ones close the settings', async () => {
  phone.startedBy({ link: 'quenby://features/speed_check' });
  openIncomingLinks();
  // This link arrives before anything is drawn and queues behind the first. `pop` then leads back
  // to the `ExtraScreen` beneath `SpeedTestScreen`, which is why one screen remains.
  await act(async () => phone.openLink('quenby://home/extras/ExtraScreen'));
  await openApp();
  await leadsTo('DefaultTabNavigator', 'ToolsStackNavigator', 'ExtraScreen');

  await act(() => navigate('SettingsStackNavigator'));
  // The listener registered above still serves this link; `openIncomingLinks` isn't called again.
  await act(async () => phone.openLink('quenby://home/extras/GetStarted'));
  await leadsTo('DefaultTabNavigator', 'ToolsStackNavigator', 'ExtraScreen < GetStarted');
});
