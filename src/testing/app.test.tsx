// @tenant home @system android
import { Text } from 'react-native';
import { whitelabel } from '@/config/nativeTenantValues';
import { isAndroid } from '@/platform/operatingSystem';
import { useFeatures } from '@/services/features/features';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { currentRoute, draw, drawHook, openApp, press, screen, servers, settled, state } from './app';
import { checkConsole, expectConsole } from './console';

test('a customer of the file’s tenant opens a route inside a nested navigator', async () => {
  await openApp({
    account: 'hana@example.com',
    via: 'SettingsStackNavigator',
    route: 'AccountSettings',
    params: { isTabBarShown: false },
  });
  // Both values come from the tags at the head of the file.
  expect([whitelabel, isAndroid]).toEqual(['home', true]);
  expect(screen.getByText('hana@example.com')).toBeOnTheScreen();
});

// Relies on the test above having signed a customer in: nothing of that may be left. The expected
// text stops mid-word because `toThrow` looks for a part of the message.
test('the next test is a first run, where that route is out of reach', async () => {
  await expect(openApp({ route: 'AccountSettings' })).rejects.toThrow('can\'t be reached from "CarrierSel');
  expect(state().registration.registered).toBe(false);
});

test('features are laid over the gateway’s', async () => {
  // Null replaces the gateway's value instead of being skipped, while a feature that isn't named
  // keeps what the gateway sent.
  const { result } = await drawHook(useFeatures, { registered: true, features: { homeFeature: null } });
  expect(result.current.homeFeature).toBeNull();
  expect(result.current.isNPSFeatureEnabled).toBe(true);
});

const params = { uri: 'https://claims.example' };

function Link() {
  const { navigate } = useAppNavigation();
  return <Text onPress={() => navigate('ClaimsScreen', params)}>File</Text>;
}

// The drawn stack has no such route at first. It is added when the navigation goes unhandled, and
// the action is then sent again.
test('a single component can open any route', async () => {
  await draw(<Link />);
  await press('File');
  expect(currentRoute()).toEqual({ name: 'ClaimsScreen', params });
});

test('a path is held, cut off and answered like an operation', async () => {
  const ask = async () => (await fetch('http://localhost/health')).text();
  const heard = jest.fn();
  const release = servers.hold('GET /health');
  // Settling must not wait for a held answer, or this line would never finish.
  await settled(() => ask().then(heard));
  expect(heard).not.toHaveBeenCalled();
  await settled(release);
  expect(heard).toHaveBeenCalledWith('ok');
  servers.answer('/health', { isUp: false });
  expect(await ask()).toBe('{"isUp":false}');
  servers.cutOff.add('/health');
  await expect(ask()).rejects.toThrow();
  // Three requests were made, but the one cut off is never recorded, which leaves two.
  expect(servers.sent('/health')).toHaveLength(2);
});

test('a warning that nobody expects fails, and so does an expected one that never comes', () => {
  console.warn('Surprise');
  // The check empties its lists even when it throws, so "Surprise" doesn't turn up again in the
  // second check.
  expect(checkConsole).toThrow('console.warn: Surprise');
  expectConsole(/Promised/);
  expect(checkConsole).toThrow('never written');
});
