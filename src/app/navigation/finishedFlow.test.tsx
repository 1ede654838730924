/*
 * Checks how showNextScreen leaves a finished flow, both towards another navigator and within the
 * same one.
 */
import { showNextScreen } from '@/services/navigation/showNextScreen';
import { currentRoute, openApp, servers, settled, startApp, state } from '@/testing/app';

const ended = { navigator: 'preRegistration', route: 'PhoneNumberRegistration' } as const;

test('a flow that has ended stays on the screen until the next one is known', async () => {
  const { client } = await startApp({ registered: true });
  await openApp(ended);
  await client.clearStore();
  const release = servers.hold('getFeatureConfiguration');
  // Not returned, since the promise can't finish while the answer is held and settled would wait
  // for it.
  await settled(() => void showNextScreen());
  expect(currentRoute().name).toBe('PhoneNumberRegistration');
  await settled(release);
  expect(state().navigation.navigator).toBe('Tabs');
});

test('where the next screen belongs to the same navigator, that starts anew', async () => {
  await openApp(ended);
  await settled(showNextScreen);
  // Both are PreRegistration, so only a restart can change the route.
  expect(currentRoute().name).toBe('CarrierSelectionScreen');
});
