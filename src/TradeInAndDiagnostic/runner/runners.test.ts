/*
 * Checks the runners, the group lists, the temporary store and the submission against a simulated
 * phone and servers. Tests set up the phone or the native module first, then call the real
 * functions and look at what they return, store or send. Those that need the app's store or the
 * servers start the app themselves.
 */
import { RNQBHardwareTests } from '@/platform/hardwareTests';
import { phone } from '@/platform/phone/phone';
import { servers, startApp } from '@/testing/app';
import { HardwareTest, initialize, ResultCode, TestType } from '../hardwareTests';
import { submitHardwareTestResults } from '../submission/submitHardwareTestResults';
import { runSmartWatchTests, runTabletAndPhoneTests } from './conditionRunner';
import { runGroupTestsFor } from './groupRunner';
import { testsOfGroup } from './groupTestLists';
import type { TestResultEntry } from './testRun';
import { getTemporaryDeviceDiagnosticTestRun, saveDeviceDiagnosticsTestRun } from './testRunStorage';

test('the SDK is asked until it is ready, and never after', async () => {
  // Only the first native call answers false; later ones fall through to the real implementation
  // of the simulated module.
  const native = jest.spyOn(RNQBHardwareTests, 'initialize').mockResolvedValueOnce(false);
  await expect(runGroupTestsFor('Audio')).rejects.toThrow('Initialization Failed');
  // The awaits run one after the other. The failed start made native call one, 'one' makes call
  // two, and 'another' finds the SDK ready, which gives two calls in total.
  expect([await initialize('one'), await initialize('another')]).toEqual([true, true]);
  expect(native).toHaveBeenCalledTimes(2);
});

test.each([
  ['ios', 'FACE', 'Camera', ['FRONT_CAMERA', 'REAR_CAMERA', 'FACE_ID']],
  ['ios', 'TOUCH', 'Camera', ['FRONT_CAMERA', 'REAR_CAMERA']],
  ['android', 'FACE', 'Camera', ['FRONT_CAMERA', 'REAR_CAMERA']],
  ['ios', 'NONE', 'Battery', ['BATTERY_CHARGE']],
  ['android', 'NONE', 'Battery', ['BATTERY_CHARGE', 'BATTERY_INFO', 'WIRELESS_CHARGING']],
] as const)('%s with the sensor %s: the tests of %s', async (system, sensor, group, names) => {
  phone.reset(system);
  phone.biometrics.setSensor(sensor);
  expect((await testsOfGroup(group)).map((code) => HardwareTest[code])).toEqual(names);
});

test('a condition run tells questions from tests with the same id, and says when it was ended', async () => {
  // Prepares two runs: in the first the entry with id 0 fails, the second is ended by the user.
  phone.hardwareTests.prepare({ 0: 'fail' }, 'end');
  const run = await runTabletAndPhoneTests();
  // A cancelled run would make this expression false and fail the comparison. The single match
  // shows that a test sharing id 0 with the question was not marked as failed too.
  expect(
    run !== 'Cancelled' && run.results.filter(({ resultCode }) => resultCode !== ResultCode.PASSED),
  ).toEqual([{ id: 0, type: TestType.QUESTION, resultCode: ResultCode.FAILED }]);
  expect(await runSmartWatchTests()).toBe('Cancelled');
});

test('a later run of a waiting group replaces verdicts and the session, but adds no test', async () => {
  await startApp({ registered: true });
  const { WIFI, BLUETOOTH, SPEAKER } = HardwareTest;
  const save = (sessionId: number, ...testResults: TestResultEntry[]) =>
    saveDeviceDiagnosticsTestRun({
      testRun: { diagnosticGroup: 'Connectivity', sessionId, testResults },
      persistImmediately: false,
    });
  await save(1, { title: BLUETOOTH, result: 'Passed' }, { title: WIFI, result: 'Failed' });
  // SPEAKER is not in the waiting run, so its verdict is dropped, while WIFI turns from Failed to
  // Passed and BLUETOOTH keeps its verdict.
  await save(2, { title: SPEAKER, result: 'Failed' }, { title: WIFI, result: 'Passed' });
  // Arrays in toMatchObject must have the same length, so an added SPEAKER entry would fail here.
  expect(await getTemporaryDeviceDiagnosticTestRun('Connectivity')).toMatchObject({
    sessionId: 2,
    testResults: [
      { title: BLUETOOTH, result: 'Passed' },
      { title: WIFI, result: 'Passed' },
    ],
  });
});

test('a record with a missing value is left out of a submission', async () => {
  await startApp({ registered: true });
  const whole = { sessionId: 1798291200000, deviceConditionAnswers: { isUnpaired: false } };
  // One undefined value is enough: the whole testResults record is missing from the input,
  // including the Wi-Fi result that passed.
  const testResults = { wifiResult: ResultCode.PASSED, bluetoothResult: undefined };
  expect(await submitHardwareTestResults({ ...whole, testResults })).toBe(true);
  expect(servers.sent('SubmitHardwareTestResults')[0]?.variables).toEqual({ input: whole });
});
