/*
 * Changes the initial tab while the settings are open on top, and expects the tabs underneath to
 * start at the tools tab's first screen.
 */
import { navigationActions } from '@/services/navigation/navigationState';
import { currentRoute, openApp, settled } from '@/testing/app';

test('another first tab builds the tabs anew, also beneath a flow that is open', async () => {
  const { store } = await openApp({ registered: true, carrier: 'Arvolt', route: 'SettingsStackNavigator' });
  await settled(() => store.dispatch(navigationActions.tabs({ initialRoute: 'ToolsStackNavigator' })));
  expect(currentRoute().name).toBe('ExtraScreen');
});
