import { checkConsole, watchConsole } from './console';
import { testFile } from './testFile';
import { stopTimers, watchTimers } from './timers';

// Jest runs this before every test file, so before any module has read the tenant or the system.
process.env.TENANT = testFile.tenant;
process.env.TRIAL_SWITCHES = testFile.switches;
if (testFile.system !== 'ios') require('@/platform/operatingSystem/simulated').pretendToBe(testFile.system);

// Tries that follow a lost connection come at once.
jest.mock('@apollo/client/link/retry', () => {
  const { RetryLink } = jest.requireActual('@apollo/client/link/retry');
  return {
    RetryLink: class extends RetryLink {
      constructor(options?: object) {
        super({ ...options, delay: () => 0 });
      }
    },
  };
});

watchConsole();
watchTimers();

beforeEach(() => {
  // Answers, timers and animations come at any time, as on a phone: a test must not fail because the machine is busy.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
});
afterEach(async () => {
  await testFile.tidyUp();
  checkConsole();
});
afterAll(stopTimers);
