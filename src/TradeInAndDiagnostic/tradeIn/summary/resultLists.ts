/*
 * Splits a flat list of stored results into passed tests, failed tests and answers, and holds the
 * rules for what passes and which questions belong to a device.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { HardwareTestItem } from '@/platform/hardwareTests';
import { HardwareTest, ResultCode, TestType } from '../../hardwareTests';
import { phoneTabletUserQuestions, smartWatchUserQuestions } from '../../runner/conditionQuestions';

export type ResultLists = Record<'passed' | 'failed' | 'answers', readonly HardwareTestItem[]>;

/**
 * The order counts: toResultLists sorts by position here, and the upload drops tests that aren't
 * listed.
 */
export const assessedTests = [HardwareTest.TOUCH_SCREEN, HardwareTest.FRONT_CAMERA, HardwareTest.REAR_CAMERA];

export const hasPassed = ({ resultCode }: HardwareTestItem) => resultCode === ResultCode.PASSED;

export const questionsOf = (deviceType: DeviceType) =>
  deviceType === DeviceType.Watch ? smartWatchUserQuestions : phoneTabletUserQuestions;

/** A skipped test stands among the failed ones. */
export function toResultLists(items: readonly HardwareTestItem[]): ResultLists {
  // The filter makes a new array, so sorting in place leaves the caller's items untouched.
  const tests = items
    .filter(({ type }) => type === TestType.HARDWARE)
    .sort((one, other) => assessedTests.indexOf(one.id) - assessedTests.indexOf(other.id));
  return {
    passed: tests.filter(hasPassed),
    failed: tests.filter((test) => !hasPassed(test)),
    answers: items.filter(({ type }) => type === TestType.QUESTION),
  };
}
