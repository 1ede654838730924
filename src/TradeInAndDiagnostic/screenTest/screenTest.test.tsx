// @tenant ulmoraTotalDeviceProtection
import { storageKeys } from '@/config/storageKeys';
import { phone } from '@/platform/phone/phone';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { currentRoute, openApp, press, screen } from '@/testing/app';
import { ResultCode } from '../hardwareTests';
import { handleScreenTestResult, TEST_RESULTS } from './screenTestResults';

const { PASSED, FAILED } = ResultCode;
/**
 * Everything but the time, which evaluate adds.
 */
const verdicts = {
  crack: { screenCrack: FAILED, touchScreen: PASSED },
  touch: { screenCrack: PASSED, touchScreen: FAILED },
  both: { screenCrack: FAILED, touchScreen: FAILED },
  pass: { screenCrack: PASSED, touchScreen: PASSED },
};
type Kind = keyof typeof verdicts;

/**
 * The position in the list serves as the result's time. All calls start without waiting for one
 * another, so the expected counts also require that the history handles them in order.
 */
const evaluate = (kinds: Kind[]) =>
  Promise.all(kinds.map((kind, time) => handleScreenTestResult({ ...verdicts[kind], time })));

// Each row gives the results in order, the earlier failures reported after each, and what
// timeLimitReached holds at the end. In the second row the touch failure reports 0 after two crack
// failures, as it is the first of its kind. In the last, the pass brings the count back to 0 and
// the next failure starts from there.
test.each<[Kind[], number[], string | null]>([
  [['touch', 'touch', 'touch', 'touch'], [0, 1, 2, 3], '3'],
  [['crack', 'crack', 'touch'], [0, 1, 0], null],
  [['both', 'crack', 'crack', 'both'], [0, 1, 2, 2], null],
  [['crack', 'crack', 'crack', 'crack', 'pass', 'crack'], [0, 1, 2, 3, 0, 0], null],
])('after %j the earlier failures are %j', async (kinds, counts, lock) => {
  expect(await evaluate(kinds)).toEqual(counts);
  expect(await getValue(storageKeys.timeLimitReached)).toBe(lock);
});

test('a result that is shown again counts once, and an unreadable history starts anew', async () => {
  await storeValue(TEST_RESULTS, '{broken');
  // The broken history doesn't reject; the first result simply finds no earlier failures.
  expect(await evaluate(['touch', 'touch'])).toEqual([0, 1]);
  // The times 0 and 1 come again, so the counts stay 0 and 1 instead of going on to 2 and 3.
  expect(await evaluate(['touch', 'touch'])).toEqual([0, 1]);
});

const openTests = () => openApp({ registered: true, via: 'DevNavigator', route: 'QBHardwareTests' });

test('retakes run the failed test alone and count down to the repair options', async () => {
  await openTests();
  await press('Touch Screen Fail');
  // The first failure leaves three retakes. Each prepared failure uses one up, so the button reads
  // 3, 2, then 1, and after the third retake there is none.
  for (const left of [3, 2, 1]) {
    phone.hardwareTests.prepare({ TOUCH_SCREEN: 'fail' });
    await press(`Retake Failed Test (${left} Left)`);
  }
  // Three runs with one test each: the failure chosen on the developer screen starts no run, and
  // the crack test that passed is never repeated.
  expect(phone.hardwareTests.runs().flatMap(({ tests }) => tests)).toEqual(Array(3).fill('TOUCH_SCREEN'));
  expect(screen.getByText('Out of retake opportunities.')).toBeOnTheScreen();
  await press('View Repair Options');
  await press('Done');
  expect(currentRoute().name).toBe('Dashboard');
});

test('a retake that the user ends changes nothing, one that passes is a success', async () => {
  await openTests();
  await press('Both Fail');
  // The prepared end is used up by one run, so the second press below runs with nothing prepared
  // and passes.
  phone.hardwareTests.prepare('end');
  await press('Retake Failed Tests (3 Left)');
  // Finding the button with the same number shows that the ended retake was not counted.
  await press('Retake Failed Tests (3 Left)');
  expect(screen.getByText('Success!')).toBeOnTheScreen();
});
