/*
 * Checks how the address of the claims site is decorated and where `launchFileAClaim` sends the
 * user. Navigation is a mock and tracking is spied on, while the fake phone records what the
 * browser is given. The tests start with Jandori as the carrier.
 */
import { phone } from '@/platform/phone/phone';
import { analytics } from '@/services/analytics/analytics';
import { setCarrierId } from '@/services/carrier';
import { sleep } from '@/services/helpers/sleep';
import { decorateClaimsUrl } from '@/services/protection/decorateClaimsUrl';
import { launchFileAClaim } from './launchFileAClaim';

const claimsUrl = 'https://claims.example/file';
const campaign = 'utm_source=ios-6.0.0&utm_medium=app-webview&utm_campaign=quenby-webview';
const navigation = { navigate: jest.fn() };
const trackEvent = jest.spyOn(analytics, 'trackEvent');

// The carrier is set after the reset, so each test starts from the same stored state.
beforeEach(async () => {
  phone.reset();
  jest.clearAllMocks();
  await setCarrierId('Jandori');
});

// The parameters go behind an existing query with "&" and before a fragment. The last row shows
// that a "?" inside the fragment doesn't count as a query.
test.each([
  ['', `?${campaign}`],
  ['?plan=1', `?plan=1&${campaign}`],
  ['#help', `?${campaign}#help`],
  ['?plan=1#help?', `?plan=1&${campaign}#help?`],
])('Jandori learns where a visitor of “…%s” comes from', async (given, decorated) => {
  expect(await decorateClaimsUrl(claimsUrl + given)).toBe(claimsUrl + decorated);
});

test('addresses stay as they are for other carriers, and when the carrier can’t be read', async () => {
  phone.fail('keyValueStore.getItem', new Error('Broken'));
  expect(await decorateClaimsUrl(claimsUrl)).toBe(claimsUrl);
  await setCarrierId('default');
  expect(await decorateClaimsUrl(claimsUrl)).toBe(claimsUrl);
});

/**
 * Nested because `mock.calls` is a list of argument lists: this means one call with one argument.
 */
const visited = [[expect.objectContaining({ name: 'Visited file a claim', extras: { Which: 'My Device' } })]];
const filedInApp = { claimsUrl, claimInformationUrl: null };

test('a claim starts inside the app when the feature names an integration', () => {
  launchFileAClaim(navigation, { ...filedInApp, integration: 'JKV' }, 'My Device');
  expect(navigation.navigate.mock.calls).toEqual([['ClaimsPrimer', { uri: claimsUrl, integration: 'JKV' }]]);
  expect(trackEvent.mock.calls).toEqual(visited);
});

test('else it starts on the claims site', async () => {
  launchFileAClaim(navigation, { claimsUrl }, 'My Device');
  expect(trackEvent.mock.calls).toEqual(visited);
  // The launch returns before the address is decorated and opened, so the test has to wait for the
  // browser.
  await sleep(50);
  expect(phone.showing).toMatchObject({ kind: 'browser', url: `${claimsUrl}?${campaign}` });
  expect(navigation.navigate).not.toHaveBeenCalled();
});

// Neither feature gets as far as the tracking, so no visit is counted when no claim was started.
test.each([null, { ...filedInApp, integration: 'other' }])('nothing happens with %j', async (feature) => {
  launchFileAClaim(navigation, feature, 'My Device');
  // Without the wait a browser that opens late would go unnoticed.
  await sleep(50);
  expect(phone.showing).toBeUndefined();
  expect(navigation.navigate).not.toHaveBeenCalled();
  expect(trackEvent).not.toHaveBeenCalled();
});
