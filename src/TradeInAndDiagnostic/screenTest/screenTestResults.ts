import type { ScreenTestResult } from '@/config/routes/hardwareTests';
import { storageKeys } from '@/config/storageKeys';
import type { HardwareTestRunResult } from '@/platform/hardwareTests';
import { ignore } from '@/services/helpers/ignore';
import { hasFields, isListOf, isNumber } from '@/services/helpers/json';
import { makeQueue } from '@/services/helpers/queue';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { HardwareTest, ResultCode } from '../hardwareTests';

export const TEST_RESULTS = storageKeys.screenTestResults;
export const retakeLimit = 3;

const { PASSED, FAILED } = ResultCode;
const isHistory = isListOf(hasFields({ touchScreen: isNumber, screenCrack: isNumber, time: isNumber }));

/** A test that didn't run counts as passed, since a retake runs only the failed ones; a skipped one as failed. */
export function convertScreenTestResult({ results }: HardwareTestRunResult): ScreenTestResult {
  const verdictOf = (test: HardwareTest) =>
    (results.findLast(({ id }) => id === test)?.resultCode ?? PASSED) === PASSED ? PASSED : FAILED;
  return {
    touchScreen: verdictOf(HardwareTest.TOUCH_SCREEN),
    screenCrack: verdictOf(HardwareTest.SCREEN_CRACK),
    time: Date.now(),
  };
}

/** Whether the user left the run. */
export const testEscape = ({ results }: HardwareTestRunResult): boolean => results.length === 0;

export const hasPassed = ({ touchScreen, screenCrack }: ScreenTestResult): boolean =>
  touchScreen === PASSED && screenCrack === PASSED;

export const saveScreenTestResult = (history: readonly ScreenTestResult[]): Promise<void> =>
  storeValue(TEST_RESULTS, JSON.stringify(history));

/** A history that can't be read counts as none, and is overwritten. */
const getResults = () => getJson(TEST_RESULTS, isHistory, []).catch(() => []);

/** An earlier result counts once: for the touch screen where both failed that, else for the crack. */
function countFailures(earlier: readonly ScreenTestResult[], result: ScreenTestResult): number {
  const bothFailed = (test: 'touchScreen' | 'screenCrack', entry: ScreenTestResult) =>
    entry[test] === FAILED && result[test] === FAILED;
  const touch = earlier.filter((entry) => bothFailed('touchScreen', entry));
  const crack = earlier.filter((entry) => !touch.includes(entry) && bothFailed('screenCrack', entry));
  return Math.max(touch.length, crack.length);
}

async function evaluateResult(result: ScreenTestResult): Promise<number> {
  if (hasPassed(result)) {
    await saveScreenTestResult([result]).catch(ignore);
    await storeValue(storageKeys.timeLimitReached, null).catch(ignore);
    return 0;
  }
  const history = await getResults();
  const place = history.findIndex(({ time }) => time === result.time);
  if (place < 0) await saveScreenTestResult([...history, result]).catch(ignore);
  const count = countFailures(place < 0 ? history : history.slice(0, place), result);
  if (count >= retakeLimit) await storeValue(storageKeys.timeLimitReached, String(result.time)).catch(ignore);
  return count;
}

const inTurn = makeQueue();

/**
 * Adds the result to the history, once however often it is shown, and answers how often the same test failed before.
 * Too many failures lock the tests for a day; a pass forgets them all. Never rejects.
 */
export const handleScreenTestResult = (result: ScreenTestResult): Promise<number> =>
  inTurn(() => evaluateResult(result));
