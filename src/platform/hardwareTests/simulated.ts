/*
 * Plays the hardware test SDK without testing anything: a run takes its answers from a script
 * prepared for it, or from pages that the user answers. `runTests` turns codes into names, records
 * the run, lets `resultsOf` collect one result per item and then makes a session id. Scripts are
 * used up in the order they were prepared, one a run. They share `sdk` with the recorded runs and
 * the last session id.
 */
import { isDrawn } from '../phone/draw';
import { untilRestart } from '../phone/reset';
import { onTop, show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import type { DeviceConditionQuestion, HardwareTestItem, HardwareTestsSdk, HardwareTestTheme } from '.';
import { type HardwareTestName, hardwareTestNames } from './names';
import { questionPicture, simulatedTests } from './simulatedTests';

/**
 * Ids of the two kinds overlap: the touch screen test and the first question both have id 0, and
 * this number tells them apart.
 */
const types = { HARDWARE: 0, QUESTION: 1 };
const resultCodes = { pass: 0, fail: 1, skip: 2 };

type Verdict = keyof typeof resultCodes;
export type TestAnswer = Verdict | 'end';

/** One page of a run. */
export interface TestPage {
  title: string;
  details: DeviceConditionQuestion['details'];
  picture: string;
  isQuestion: boolean;
  step: number;
  steps: number;
  accentColor: string;
}

/** Tests by name, questions by position from 0; what isn't named passes. "ask" shows the pages, also in a test. */
type Script = Partial<Record<HardwareTestName | number, Verdict>> | 'end' | 'ask';

interface Run {
  tests: HardwareTestName[];
  questions: readonly DeviceConditionQuestion[];
  theme: HardwareTestTheme;
}

const sdk = untilRestart(() => ({ scripts: [] as Script[], runs: [] as Run[], lastSession: 0 }));

async function isConfirmed(title: string, message: string): Promise<boolean> {
  const { button } = await show('dialog', {
    title,
    message,
    buttons: [{ text: 'No', style: 'cancel' }, { text: 'Yes' }],
  });
  // Buttons count from 0 in the order given, so 1 is "Yes".
  return button === 1;
}

/**
 * Ending and skipping are confirmed if the theme has a text for them; for pass and fail `text` is
 * false, and the answer counts at once. After a "No" the method calls itself, which shows the same
 * page anew.
 */
async function askUser(page: TestPage, theme: HardwareTestTheme): Promise<TestAnswer> {
  const answer = await show('hardwareTest', page);
  const [title, text] =
    answer === 'end'
      ? ['End the tests?', theme.cancelDiagnosticsTextDesc]
      : ['Skip this test?', answer === 'skip' && theme.skipTestTextDesc?.replace('{testName}', page.title)];
  return !text || (await isConfirmed(title, text)) ? answer : askUser(page, theme);
}

/**
 * Runs before the run is recorded, so an unknown code rejects `runTests` without using up a
 * script.
 */
function nameOf(code: number): HardwareTestName {
  const name = hardwareTestNames.find((each) => simulatedTests[each].code === code);
  if (!name) throw new Error(`There is no hardware test ${code}`);
  return name;
}

/**
 * Tests come before questions, and the results keep that order. `key` is what a script looks an
 * answer up by, a name or a position; `id` is what the result reports.
 */
const itemsOf = ({ tests, questions }: Run) => [
  ...tests.map((key) => {
    const { code, name, task, picture } = simulatedTests[key];
    const details = [{ question: task, additionalDetails: [] }];
    return {
      key,
      id: code,
      type: types.HARDWARE,
      page: { title: name, details, picture, isQuestion: false },
    };
  }),
  ...questions.map(({ title, details }, id) => ({
    key: id,
    id,
    type: types.QUESTION,
    page: { title, details, picture: questionPicture, isQuestion: true },
  })),
];

async function resultsOf(run: Run): Promise<HardwareTestItem[]> {
  // Without a script the user is asked where the phone is drawn; elsewhere the empty script lets
  // everything pass.
  const script: Script = sdk.scripts.shift() ?? (isDrawn ? 'ask' : {});
  if (script === 'end') return [];
  const items = itemsOf(run);
  const frame = { steps: items.length, accentColor: run.theme.accentColor };
  const results: HardwareTestItem[] = [];
  // With `{ TOUCH_SCREEN: 'fail', 2: 'fail' }`, the tests TOUCH_SCREEN and WIFI and three
  // questions, the result codes are 1, 0, 0, 0, 1.
  for (const { key, id, type, page } of items) {
    const answer =
      script === 'ask'
        ? await askUser({ ...page, ...frame, step: results.length + 1 }, run.theme)
        : (script[key] ?? 'pass');
    // Ending drops the answers given so far, as the contract wants an empty list then.
    if (answer === 'end') return [];
    results.push({ id, type, resultCode: resultCodes[answer] });
  }
  return results;
}

export const RNQBHardwareTests: HardwareTestsSdk = {
  getConstants: () => ({
    ...Object.fromEntries(hardwareTestNames.map((name) => [`TEST_${name}`, simulatedTests[name].code])),
    TEST_TYPE_HARDWARE: types.HARDWARE,
    TEST_TYPE_QUESTION: types.QUESTION,
    RESULT_CODE_PASSED: resultCodes.pass,
    RESULT_CODE_FAILED: resultCodes.fail,
    RESULT_CODE_SKIPPED: resultCodes.skip,
  }),
  ...standIn(
    'RNQBHardwareTests',
    {
      initialize: (apiKey: string) => apiKey !== '',
      async runTests(codes: readonly number[], questions: Run['questions'], theme: HardwareTestTheme) {
        const run = { tests: codes.map(nameOf), questions, theme };
        sdk.runs.push(run);
        const results = await resultsOf(run);
        // Keeps ids rising when runs end in the same millisecond or the clock is set back: two
        // runs at 1000 get 1000 and 1001.
        sdk.lastSession = Math.max(Date.now(), sdk.lastSession + 1);
        return { sessionId: String(sdk.lastSession), results };
      },
    },
    60,
  ),
};

export const controls = {
  /** Takes the next runs in the user's place: `prepare({ TOUCH_SCREEN: 'fail', 2: 'fail' }, 'end')` */
  prepare: (...scripts: Script[]) => void sdk.scripts.push(...scripts),
  /** Presses a button of the page that shows. */
  answer(answer: TestAnswer): void {
    // The answer goes to `askUser`, so "end" or "skip" may bring up a dialog that needs an answer
    // too.
    const page = onTop('hardwareTest');
    if (!page) throw new Error('No hardware test is open');
    page.close(answer);
  },
  /** What the app asked for since it started. */
  runs: () => sdk.runs,
};
