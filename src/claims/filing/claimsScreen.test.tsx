/*
 * Drives the whole app by its tab bar to check when leaving a claim asks for confirmation.
 */
import { phone } from '@/platform/phone/phone';
import { answer, currentRoute, openApp, press, screen, settled } from '@/testing/app';

/**
 * The name has to start the label and be followed by ", tab", so other elements that mention it
 * don't match.
 */
const pressTab = (name: string) => press(screen.getByLabelText(new RegExp(`^${name}, tab`)));

test('a claim survives another tab, and a press on its own tab asks before it ends', async () => {
  await openApp({ registered: true, route: 'ClaimsScreen', params: { uri: 'https://claims.example/file' } });
  await pressTab('Tools');
  await pressTab('Dashboard');
  // This press came from the Tools tab, so it only brings the claim back and no question is due.
  expect(phone.showing).toBeUndefined();
  expect(currentRoute().name).toBe('ClaimsScreen');

  await pressTab('Dashboard');
  // The tab bar leads back a frame later, unless it is kept from it.
  await new Promise(requestAnimationFrame);
  await settled();
  expect(phone.showing).toMatchObject({ title: 'Are you sure you want to quit?' });
  expect(currentRoute().name).toBe('ClaimsScreen');
  await answer('Quit');
  expect(currentRoute().name).toBe('DashboardScreen');
});
