import { QB_HARDWARE_TESTS_API } from '@/config/environment';
import {
  type DeviceConditionQuestion,
  type HardwareTestRunResult,
  type HardwareTestTheme,
  RNQBHardwareTests,
} from '@/platform/hardwareTests';
import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { hardwareTestNames } from '@/platform/hardwareTests/names';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import { navigationRef } from '@/services/navigation/navigationRef';
import { twoWay } from './bridge/twoWay';

const constants = RNQBHardwareTests.getConstants();

// The codes are the SDK's, and any of them may be 0: compare them, never test them for truth.
export const HardwareTest = twoWay(hardwareTestNames, (name) => constants[`TEST_${name}`]);
export type HardwareTest = number;

export const TestType = twoWay(['HARDWARE', 'QUESTION'], (name) => constants[`TEST_TYPE_${name}`]);
export type TestType = number;

/** For a question, PASSED is the answer that confirms the good condition. */
export const ResultCode = twoWay(['PASSED', 'FAILED', 'SKIPPED'], (name) => constants[`RESULT_CODE_${name}`]);
export type ResultCode = number;

export interface TestItems {
  hardwareTests?: readonly HardwareTest[];
  userQuestions?: readonly DeviceConditionQuestion[];
}

let isReady = false;

function requireSdk(): void {
  if (!isHardwareTestsAvailable()) throw new Error('QBHardwareTest not supported in this variant');
}

export async function initialize(apiKey: string): Promise<boolean> {
  requireSdk();
  if (!isReady) isReady = await RNQBHardwareTests.initialize(apiKey);
  return isReady;
}

/** Starts the SDK, unless it runs already; false when the user has left the screen. Rejects when it can't be started. */
export async function startSdk(): Promise<boolean> {
  const currentScreen = () => navigationRef.current?.getCurrentRoute()?.key;
  const screen = currentScreen();
  const isStarted = await withTimeLimit(initialize(QB_HARDWARE_TESTS_API), 10_000);
  if (!isStarted) throw new Error('Initialization Failed');
  return currentScreen() === screen;
}

/** Shows the SDK's screens. Resolves when the user is through, or without results when they ended the run. */
export async function runTests(
  { hardwareTests = [], userQuestions = [] }: TestItems,
  theme: HardwareTestTheme,
): Promise<HardwareTestRunResult> {
  requireSdk();
  return RNQBHardwareTests.runTests(hardwareTests, userQuestions, theme);
}
