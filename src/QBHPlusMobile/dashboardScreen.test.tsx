// @tenant home
import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';
import {
  allowConsole,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  servers,
  settled,
  startApp,
} from '@/testing/app';

const locked = 'Uh-oh. There seems to be a problem.';
/**
 * Stores the time at which the lock began, as text in milliseconds, and lets the app settle before
 * the test goes on.
 */
const lock = (value: string) => settled(() => storeValue(storageKeys.timeLimitReached, value));

// The lock is set while another screen is in front, so the dashboard has to notice it on return.
test('the lock of the screen tests shows after them, and goes when the user is back a day later', async () => {
  await openApp({ registered: true });
  const now = Date.now();
  await goTo('ProtectionDetailsScreen');
  await lock(String(now));
  await goBack();
  expect(screen.getByText(locked)).toBeOnTheScreen();
  await goTo('ProtectionDetailsScreen');
  // Exactly 24 hours after the lock began, the first moment at which it counts as over. The clock
  // is moved before going back, because the return is what makes the dashboard look again.
  jest.spyOn(Date, 'now').mockReturnValue(now + 24 * 3_600_000);
  await goBack();
  expect(screen.queryByText(locked)).toBeNull();
  // Hiding the card is not enough: the expired lock must leave the storage as well.
  expect(await getValue(storageKeys.timeLimitReached)).toBeNull();
});

// The last one was set by a wrong clock.
test.each(['soon', 'Infinity', '9999999999999'])('a lock since “%s” is over', async (value) => {
  await openApp({ registered: true });
  // Stored before the lock, so that the results are already there when the lock is found to be
  // over and must go with it.
  await storeValue(storageKeys.screenTestResults, '[]');
  await lock(value);
  expect(screen.queryByText(locked)).toBeNull();
  expect(await getValue(storageKeys.timeLimitReached)).toBeNull();
  expect(await getValue(storageKeys.screenTestResults)).toBeNull();
});

// The third entry is a text that must appear after a successful retry; the device tab names none,
// so there only the vanished error is checked.
describe.each([
  ['the dashboard', undefined, 'My Plan'],
  ['the device tab', 'PostRegistrationScreen', undefined],
] as const)('%s', (_, route, whenLoaded) => {
  // Failures are functions because the body of a Response can be read only once; each request
  // needs a new one.
  test.each<[string, () => Response]>([
    ['status 500', () => new Response('', { status: 500 })],
    [
      'a web page',
      () => new Response('<html>Sign in to the Wi-Fi</html>', { headers: { 'content-type': 'text/html' } }),
    ],
    ['no data', () => Response.json({ data: null })],
    ['no feature set', () => Response.json({ data: { featureConfiguration: null } })],
    ['an error', () => Response.json({ errors: [{ message: 'Broken' }] })],
  ])('says that loading failed when the features come as %s', async (_, failure) => {
    // The cache complains of an answer without data.
    allowConsole(/featureConfiguration/i);
    const { client } = await startApp({ registered: true });
    // Features left in the cache could stand in for the failing answer, and the error would not
    // show.
    client.cache.evict({ fieldName: 'featureConfiguration' });
    const mend = servers.answer('getFeatureConfiguration', failure);
    await openApp(route && { route });
    // Waits up to eight seconds instead of the testing library's usual one.
    await screen.findByText('Try Again', {}, { timeout: 8000 });
    // Takes the failure back before the button is pressed, or the retry would meet it again.
    mend();
    await press('Try Again');
    expect(screen.queryByText('Try Again')).toBeNull();
    if (whenLoaded) expect(screen.getByText(whenLoaded)).toBeOnTheScreen();
  });
});
