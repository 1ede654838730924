/*
 * Checks what the dashboard does while the features are missing: it waits for a late answer and
 * offers another try after a failed one.
 */
import { currentRoute, openApp, press, screen, servers, settled, startApp } from '@/testing/app';

/** A registered phone that has to ask for its features again. */
async function forgetFeatures() {
  const { client } = await startApp({ registered: true, carrier: 'Arvolt' });
  // Without an id, evict works on the root query, so the next read of the features has to go to
  // the server.
  client.cache.evict({ fieldName: 'featureConfiguration' });
}

test('a claim that is asked for before the features have come waits for them', async () => {
  await forgetFeatures();
  // Held back before the app opens, so the press below surely comes before the answer.
  const release = servers.hold('getFeatureConfiguration');
  await openApp({ navigator: 'tabs', route: 'DashboardScreen' });
  await press('File a Claim');
  expect(currentRoute()?.name).toBe('DashboardScreen');
  await settled(release);
  expect(currentRoute()?.name).toBe('ClaimsPrimer');
});

test.each([
  ['errors', { errors: [{ message: 'Broken' }] }],
  ['no feature set', { data: { featureConfiguration: null } }],
])('features that come with %s are a failure, not "not enrolled"', async (_, answer) => {
  await forgetFeatures();
  servers.answer('getFeatureConfiguration', answer);
  await openApp({ route: 'DashboardScreen' });
  expect(await screen.findByText('Try Again')).toBeOnTheScreen();
  // Without the card nobody can be sent to the not-enrolled screen by mistake.
  expect(screen.queryByText('File a Claim')).toBeNull();
});
