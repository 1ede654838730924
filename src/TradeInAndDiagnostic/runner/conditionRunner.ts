/*
 * Runs device condition checks, either the full set for a kind of device or a chosen selection to
 * repeat. The exported functions differ only in the items they pass on; one shared helper applies
 * the theme and tells a cancelled run from one with results.
 */
import type { DeviceConditionQuestion, HardwareTestRunResult } from '@/platform/hardwareTests';
import { HardwareTest, runTests, type TestItems } from '../hardwareTests';
import { phoneTabletUserQuestions, smartWatchUserQuestions } from './conditionQuestions';
import { createHardwareTestTheme, endTestsText } from './testThemes';

// These runs store nothing, and their callers initialise the SDK.

export type ConditionOutcome = HardwareTestRunResult | 'Cancelled';

/**
 * Copies the created theme and adds rotation support for these runs.
 */
const theme = { ...createHardwareTestTheme(endTestsText), supportDeviceRotation: true };

/**
 * A run without a single result counts as cancelled. One that has at least one result is returned
 * as it is, so callers may receive fewer results than items.
 */
async function runTestsWithCancelledStatePossibility(items: TestItems): Promise<ConditionOutcome> {
  const run = await runTests(items, theme);
  return run.results.length === 0 ? 'Cancelled' : run;
}

export const runTabletAndPhoneTests = () =>
  runTestsWithCancelledStatePossibility({
    hardwareTests: [HardwareTest.TOUCH_SCREEN, HardwareTest.FRONT_CAMERA, HardwareTest.REAR_CAMERA],
    userQuestions: phoneTabletUserQuestions,
  });

export const runSmartWatchTests = () =>
  runTestsWithCancelledStatePossibility({ userQuestions: smartWatchUserQuestions });

export const retakeTests = (hardwareTests: readonly HardwareTest[]) =>
  runTestsWithCancelledStatePossibility({ hardwareTests });

export const editDeviceConditionTests = (userQuestions: readonly DeviceConditionQuestion[]) =>
  runTestsWithCancelledStatePossibility({ userQuestions });
