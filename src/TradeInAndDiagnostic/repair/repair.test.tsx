// @tenant tolvendVistrel @system android
import { storageKeys } from '@/config/storageKeys';
import { RNQBHardwareTests } from '@/platform/hardwareTests';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { deleteUserIdentification, saveUserIdentification } from '@/services/consent/userIdentification';
import { ignore } from '@/services/helpers/ignore';
import { getValue, storeValue } from '@/services/storage/storedValues';
import {
  answer,
  currentRoute,
  goBack,
  goTo,
  openApp,
  press,
  screen,
  sentVariables,
  servers,
  settled,
  startApp,
  state,
  tracked,
  trackedExtras,
  within,
} from '@/testing/app';
import { HardwareTest } from '../hardwareTests';
import { getPersistedTestResults } from '../runner/testRunStorage';

/**
 * Results are stored per group, under the common key followed by the group's name in small
 * letters.
 */
const cameraKey = `${storageKeys.persistedTestResults}-camera` as const;
/**
 * The stored form is a JSON array of titles and results, here with one test.
 */
const camera = (result: string) => JSON.stringify([{ title: HardwareTest.FRONT_CAMERA, result }]);
const submissions = () => trackedExtras('Diagnostics tests results submitted');

/**
 * Storage is filled before `openApp`, because the first route is chosen from what is stored by
 * then. `stored` goes in as it is, so a test can pass broken JSON. The phone number matters too:
 * the failing submissions below use it to choose the server's answer.
 */
async function open({ phoneNumber = '2025550143', stored = '' } = {}) {
  await startApp({ phoneNumber });
  await saveUserIdentification({ countryCode: 'AU' });
  if (stored) {
    await storeValue(storageKeys.diagnosticGroup, 'Camera');
    await storeValue(cameraKey, stored);
  }
  await openApp();
}

/**
 * Expects the choice of issues to be on screen, with the group not yet among the passed ones.
 */
async function take(group: string) {
  await press(group);
  await press('Start Test');
}

// First of all: once the SDK has started, nothing waits for it.
test('tests whose SDK has started late don’t open over another screen', async () => {
  await open();
  await goTo('StartGroupTestScreen', { diagnosticGroup: 'Camera' });
  // Replaced by the promise's own `resolve` below, so the test decides when the SDK is ready.
  let start: (isReady: boolean) => void = ignore;
  jest.spyOn(RNQBHardwareTests, 'initialize').mockReturnValueOnce(
    new Promise((resolve) => {
      start = resolve;
    }),
  );
  await press('Start Test');
  await goBack();
  // Only now, with the user gone from the screen, does the SDK report that it is ready. No run may
  // follow.
  await settled(() => start(true));
  expect(phone.hardwareTests.runs()).toEqual([]);
});

test('a group that passes is submitted, summed up and moves to the good ones', async () => {
  await open();
  // Nothing is prepared for this run, so both display tests pass.
  await take('Display');
  expect(sentVariables('SubmitHardwareTestResults')).toEqual([
    {
      input: {
        sessionId: expect.any(Number),
        testResults: { screenPixelsResult: 'PASSED', touchScreenResult: 'PASSED' },
      },
    },
  ]);
  expect(submissions()).toEqual([{ Result: 'Success', Reason: '', Retry: false }]);
  // Once submitted, the run is no longer kept in the store.
  expect(state().testRuns.testRuns.Display).toBeUndefined();

  await press('Diagnose Other Device Issues');
  expect(within(screen.getByTestId('passed-groups')).getByText('Display')).toBeOnTheScreen();
  // The card of a passed group has no press handler, so no button of that name remains.
  expect(screen.queryByRole('button', { name: 'Display' })).toBeNull();
});

test('a group with a fault leads to the store, and there is no way back', async () => {
  await open();
  // The other two audio tests pass, which gives the totals of 2, 1 and 1 below.
  phone.hardwareTests.prepare({ SPEAKER: 'fail', MICROPHONE: 'skip' });
  await take('Audio');
  expect(within(screen.getByTestId('Failed tests')).getByText('Speakers Test')).toBeOnTheScreen();
  expect(within(screen.getByTestId('Skipped tests')).getByText('Microphone Test')).toBeOnTheScreen();
  expect(screen.queryByTestId('diagnose-other-device-button')).toBeNull();
  expect(tracked('Diagnostics tests completed')).toMatchObject([
    { extras: { 'Total passed': 2, 'Total failed': 1, 'Total skipped': 1, 'Test outcome': 'Failed' } },
  ]);
  // The phone's own back button must leave the summary where it is.
  await settled(() => phone.pressBack());
  expect(currentRoute().name).toBe('GroupTestSummaryScreen');
});

// A skipped test counts as a problem and brings the summary back. An empty list holds no problem,
// and broken JSON is treated like no results, so both lead to the choice of issues.
test.each([
  ['a skipped test', camera('Skipped'), 'GroupTestSummaryScreen'],
  ['passed tests', camera('Passed'), 'DeviceIssuesScreen'],
  ['no results', '[]', 'DeviceIssuesScreen'],
  ['unreadable results', '{broken', 'DeviceIssuesScreen'],
])('a start after %s', async (_, stored, route) => {
  await open({ stored });
  expect(currentRoute().name).toBe(route);
});

test('earlier results outlast an SDK that can’t start, but not a run that the user ends', async () => {
  await open({ stored: camera('Passed') });
  await goTo('StartGroupTestScreen', { diagnosticGroup: 'Camera' });
  phone.availability.lack('RNQBHardwareTests');
  await press('Start Test');
  expect(phone.showing).toMatchObject({ title: 'Something went wrong' });
  // No run has begun, so the earlier result must still be there.
  expect(await getPersistedTestResults('Camera')).toHaveLength(1);
  await answer('OK');

  // Called without a name, it makes the SDK available again.
  phone.availability.lack();
  phone.hardwareTests.prepare('end');
  await press('Start Test');
  expect(currentRoute().name).toBe('StartGroupTestScreen');
  // After a run that was ended, the old pass is gone and can't speak for the group any more.
  expect(await getValue(cameraKey)).toBeNull();
});

test('a build without the tests leads to the store', async () => {
  // Set before the app opens, so the very first screen is the one without tests.
  phone.availability.lack('RNQBHardwareTests');
  await open();
  expect(screen.getByText('This phone can’t be tested here')).toBeOnTheScreen();
  expect(screen.getByText('Check with a store representative to file a claim.')).toBeOnTheScreen();
});

test('a second press starts no second run', async () => {
  await open();
  // Keeps the first run open, so that the second press arrives while it is still going on.
  phone.hardwareTests.prepare('ask');
  await take('Battery');
  await press('Start Test');
  expect(phone.hardwareTests.runs()).toHaveLength(1);
});

// A row holds the case, the phone number, a step to run before the tests and the reason to be
// tracked. The first two rows differ in the number alone; the third removes the identification
// that `open` has saved.
test.each<[string, string, () => unknown, RegExp]>([
  ['is refused', '2025550175', () => undefined, /failed within the service$/],
  ['fails', '2025550176', () => undefined, /following reason: The results service is restarting\.$/],
  ['lacks the customer', '2025550143', deleteUserIdentification, /^userIdentity was not found/],
])('a submission that %s stores nothing', async (_, phoneNumber, prepare, reason) => {
  await open({ phoneNumber });
  await prepare();
  await take('Camera');
  expect(screen.getByText('Temporary interruption')).toBeOnTheScreen();
  expect(submissions()).toEqual([{ Result: 'Failure', Reason: expect.stringMatching(reason), Retry: false }]);
  // With nothing stored, the next start finds no problem to return to.
  expect(await getValue(cameraKey)).toBeNull();
});

test('a failing read ends in “Try Again”, which submits', async () => {
  await open();
  await press('Camera');
  // Rejects a single read. It is set after the group has been opened, so it meets the read that
  // follows "Start Test", and the retry finds storage working.
  jest.spyOn(keyValueStore, 'getItem').mockRejectedValueOnce(new Error('Locked'));
  await press('Start Test');
  await press('Try Again');
  expect(submissions()).toMatchObject([
    { Result: 'Failure', Retry: false },
    { Result: 'Success', Retry: true },
  ]);
  expect(currentRoute().name).toBe('GroupTestSummaryScreen');
});

test('a move that broke off is finished without a second upload', async () => {
  await open();
  // Taken before the spy replaces it, so the mock can pass other keys on without calling itself.
  const { setItem } = keyValueStore;
  // Only writing the camera results fails, so the upload succeeds and the move into storage breaks
  // off after it.
  const disk = jest
    .spyOn(keyValueStore, 'setItem')
    .mockImplementation((key, value) =>
      key === cameraKey ? Promise.reject(new Error('Full')) : setItem(key, value),
    );
  await take('Camera');
  disk.mockRestore();
  await press('Try Again');
  // The success belongs to the upload and the failure to the move. The arrays must match in
  // length, so the retry may add no third event.
  expect(submissions()).toMatchObject([
    { Result: 'Success' },
    { Result: 'Failure', Reason: expect.stringMatching(/^Moving .* reason: "Full"$/) },
  ]);
  expect(servers.sent('SubmitHardwareTestResults')).toHaveLength(1);
  expect(screen.getByText('Back Camera Test')).toBeOnTheScreen();
});

test('a summary without results gives no verdict, and has a way out', async () => {
  await open();
  // Goes straight to the summary without a run, so the group has no results in storage.
  await goTo('GroupTestSummaryScreen', { diagnosticGroup: 'Camera' });
  // The retry finds no results either, and must not turn their absence into a verdict.
  await press('Try Again');
  expect(screen.queryByText(/seems to have some issues/)).toBeNull();
  expect(tracked('Diagnostics tests completed')).toEqual([]);
  await press('Diagnose Other Device Issues');
  expect(currentRoute().name).toBe('DeviceIssuesScreen');
});
