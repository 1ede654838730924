/*
 * Saves a run and checks the verdict on what was stored, so both the writing and the reading are
 * covered.
 */
import { ResultCode, TestType } from '../../hardwareTests';
import { haveAllPersistedHardwareTestsPassed, saveDeviceHardwareTestRun } from './storedAssessment';

const { PASSED, FAILED, SKIPPED } = ResultCode;

test.each([
  ['no results', [], false],
  ['a failed test', [PASSED, FAILED], false],
  ['a skipped test', [PASSED, SKIPPED], true],
])('whether all tests have passed, with %s', async (_, codes, expected) => {
  // The index becomes the id, so items within a run stay distinct when a later run is matched
  // against them.
  const results = codes.map((resultCode, id) => ({ id, type: TestType.HARDWARE, resultCode }));
  await saveDeviceHardwareTestRun({ sessionId: '1', results });
  expect(await haveAllPersistedHardwareTestsPassed()).toBe(expected);
});
