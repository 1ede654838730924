import { nativeModule } from '../native/nativeModule';
import { rejects } from '../native/unavailable';
import { nativeName } from './available';

export interface HardwareTestTheme {
  accentColor: string;
  /** Asks the user to confirm ending the whole run. */
  cancelDiagnosticsTextDesc: string;
  /** Asks the user to confirm skipping one test; the SDK fills in "{testName}". */
  skipTestTextDesc?: string;
  supportDeviceRotation?: boolean;
}

export interface DeviceConditionQuestion {
  title: string;
  questionSummary: string;
  details: { question: string; additionalDetails: string[] }[];
}

/** Any of its codes may be 0. */
export interface HardwareTestItem {
  /** The code of a test, or the position of a question from 0: only with `type` does it name an item. */
  id: number;
  type: number;
  resultCode: number;
}

export interface HardwareTestRunResult {
  /** A whole number as decimal text; every run has a new one. */
  sessionId: string;
  /** Empty when the user ended the run. */
  results: HardwareTestItem[];
}

/** The SDK that tests the phone's hardware, and asks about its condition, in screens of its own. */
export interface HardwareTestsSdk {
  getConstants(): Record<string, number>;
  initialize(apiKey: string): Promise<boolean>;
  runTests(
    hardwareTests: readonly number[],
    userQuestions: readonly DeviceConditionQuestion[],
    theme: HardwareTestTheme,
  ): Promise<HardwareTestRunResult>;
}

const refuse = rejects('The hardware test');

export const RNQBHardwareTests: HardwareTestsSdk = nativeModule<HardwareTestsSdk>(nativeName) ?? {
  getConstants: () => ({}),
  initialize: refuse,
  runTests: refuse,
};
