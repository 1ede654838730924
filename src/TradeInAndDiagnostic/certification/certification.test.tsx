// @tenant yelto
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { navigationRef } from '@/services/navigation/navigationRef';
import { storeValue } from '@/services/storage/storedValues';
import {
  currentRoute,
  goBack,
  goTo,
  openApp,
  pass,
  press,
  screen,
  servers,
  settled,
  startApp,
  tracked,
  type,
  within,
} from '@/testing/app';
import { retrieveExpirationDate } from '../approvalExpiry';
import { expiryText } from './outcome/expiryText';

/**
 * In milliseconds: 86,400,000.
 */
const day = 24 * 60 * 60 * 1000;
/**
 * One list of test names per run, in order, so two inner lists mean that the tests were started
 * twice.
 */
const testsRun = () => phone.hardwareTests.runs().map(({ tests }) => tests);

/**
 * The expiry is stored between starting and opening, because the app has to find it when it opens.
 */
async function openWithExpiry(stored: string) {
  await startApp({ registered: true });
  await storeValue(storageKeys.tradeUpExpiry, stored);
  await openApp();
}

/**
 * Walks from the overview through the tests to a submitted IMEI. The kind of device is set before
 * 'Start My Upgrade', since it decides which tests run.
 */
async function enterImei(imei: string, { isTablet = false } = {}) {
  await openApp({ registered: true });
  phone.change({ isTablet });
  await press('Start My Upgrade');
  await press('continue-button');
  await type(screen.getByPlaceholderText('00 000000 000000 0'), imei);
  await press('continue-btn');
}

test('Android: a skipped test has failed, is retaken alone, and only the approval screen starts the day', async () => {
  await openApp({ registered: true, system: 'android' });
  // Prepared before the start, so that the first run meets the skipped test.
  phone.hardwareTests.prepare({ TOUCH_SCREEN: 'skip' });
  await press('Start My Upgrade');
  expect(within(screen.getByTestId('Failed tests')).getByText('Touch Screen')).toBeOnTheScreen();
  await press('Retake Failed Tests');
  // The second list lacks `SCREEN_CRACK`, which had passed and keeps its place among the passed
  // tests.
  expect(testsRun()).toEqual([['SCREEN_CRACK', 'TOUCH_SCREEN'], ['TOUCH_SCREEN']]);
  expect(within(screen.getByTestId('Passed tests')).getByText('Screen Crack')).toBeOnTheScreen();
  // Passing all tests stores nothing yet; the expiry appears only after the next press, which
  // opens the approval.
  expect(await retrieveExpirationDate()).toBeUndefined();

  await press('continue-button');
  expect(currentRoute().name).toBe('CongratulationsScreen');
  // A precision of -5 allows a difference below 50,000 ms, so the time the test itself takes
  // doesn't matter. A missing date would become NaN and fail.
  expect(Number(await retrieveExpirationDate()) - Date.now()).toBeCloseTo(day, -5);
  await press('Locate a YELTO store');
  expect(tracked('Store locator tapped')).toHaveLength(1);
  expect(phone.showing).toMatchObject({ url: expect.stringContaining('articles/stores') });
});

test('a run that the user ends leads back to the overview', async () => {
  await openApp({ registered: true });
  phone.hardwareTests.prepare('end');
  await press('Start My Upgrade');
  expect(currentRoute().name).toBe('UpgradeOverviewScreen');
});

test('a build without the tests leads to the store', async () => {
  // Has to come before the app opens, as the screen is expected to show the notice straight away.
  phone.availability.lack('RNQBHardwareTests');
  await openApp({ registered: true });
  expect(screen.getByText('This phone can’t be tested here')).toBeOnTheScreen();
  expect(screen.getByText('Locate a YELTO store')).toBeOnTheScreen();
});

test('there is no verdict until the results are read', async () => {
  await openApp({ registered: true });
  // This promise never settles, which holds the screen in its loading state. The spy is set only
  // after opening, so the app's own start can still read its storage.
  jest.spyOn(keyValueStore, 'getItem').mockReturnValue(new Promise(() => undefined));
  await goTo('ResultScreen');
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  expect(screen.queryByText('We detected a problem with your phone')).toBeNull();
});

// The first two rows share an IMEI, so only the kind of device accounts for their different
// outcomes.
test.each([
  ['350000050000005', false, { name: 'CongratulationsScreen', params: { showCongratulationsSplash: true } }],
  ['350000050000005', true, { name: 'IPadRejectionScreen' }],
  ['350000010000004', false, { name: 'FindMyIPhoneScreen' }],
])('iOS: IMEI %s, tablet %s', async (imei, isTablet, route) => {
  await enterImei(imei, { isTablet });
  expect(currentRoute()).toMatchObject(route);
  // A tablet takes the touch test alone.
  expect(testsRun()).toEqual([isTablet ? ['TOUCH_SCREEN'] : ['SCREEN_CRACK', 'TOUCH_SCREEN']]);
});

// The first IMEI is answered with 'on'; the other two end in the same alert about a failed check.
test.each([
  ['350000010000004', "'Find My' Is Still On"],
  ['350000030000000', 'An Error Occurred When Checking Your Settings'],
  ['350000040000008', 'An Error Occurred When Checking Your Settings'],
])('checking %s again says “%s”', async (imei, title) => {
  await enterImei(imei);
  // Faked only after the walk to the screen, which runs on real time. The answer then stays out
  // until `pass(1000)`, leaving a moment to see the button disabled.
  jest.useFakeTimers();
  await press('Check Again');
  expect(screen.getByTestId('fmip-check-again-button')).toBeDisabled();
  await pass(1000);
  expect(phone.showing).toMatchObject({ title });
  expect(screen.getByTestId('fmip-check-again-button')).toBeEnabled();
});

test('an answer about Find My that comes after the user has left is dropped', async () => {
  await enterImei('350000020000002');
  jest.useFakeTimers();
  await press('Check Again');
  await goBack();
  await pass(1000);
  // The second request was sent by 'Check Again'. Leaving doesn't withdraw it; its answer just no
  // longer moves the user.
  expect(servers.sent('findMyIphone')).toHaveLength(2);
  expect(currentRoute().name).toBe('ImeiCollectionScreen');
});

test('a stored approval is not extended, runs out while the app sleeps, and can be started over', async () => {
  // Half a day, so an approval wrongly renewed to a full day would show another time.
  const expiry = new Date(Date.now() + day / 2);
  await openWithExpiry(expiry.toISOString());
  expect(screen.getByText(expiryText(expiry))).toBeOnTheScreen();
  await settled(() => phone.leaveApp());
  // The clock jumps while the app is in the background, and exactly to the expiry, so that moment
  // itself already counts as expired.
  jest.spyOn(Date, 'now').mockReturnValue(expiry.getTime());
  await settled(() => phone.returnToApp());
  await press('Start Over');
  // The array must match in length too, so this proves that no earlier screen is left to go back
  // to.
  expect(navigationRef.getRootState()?.routes).toMatchObject([{ name: 'UpgradeOverviewScreen' }]);
  expect(await retrieveExpirationDate()).toBeUndefined();
});

test('a stored expiry that is no date counts as none', async () => {
  // `Date.parse` makes NaN of 'soon', which `retrieveExpirationDate` turns into undefined.
  await openWithExpiry('soon');
  expect(currentRoute().name).toBe('UpgradeOverviewScreen');
});

test('the expiry is told with the initials of the zone', () => {
  const value = 'Central European Summer Time';
  // Fixes the zone's name, which would otherwise depend on the machine; its initials give CEST.
  jest
    .spyOn(Intl.DateTimeFormat.prototype, 'formatToParts')
    .mockReturnValue([{ type: 'timeZoneName', value }]);
  // Months count from 0, so 5 is June, and 15:07 is told as 3:07pm.
  expect(expiryText(new Date(2026, 5, 5, 15, 7))).toBe('June 5 at 3:07pm CEST');
});
