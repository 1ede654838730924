import type { OperatingSystem } from '../operatingSystem';
import { pretendToBe } from '../operatingSystem/simulated';
import { driver } from './driver';
import * as facilities from './facilities';
import { launch } from './launch';
import { presence } from './presence';
import { forgetReceived } from './received';
import { forgetAll } from './remember';
import { resetAll } from './reset';
import { clearScreen } from './screen';
import { dropAllListeners } from './signal';
import { forgetFailures } from './standIn';

/** The simulated phone in a test. */
export const phone = Object.assign(
  driver,
  { ...facilities },
  {
    /**
     * A new phone on which nothing listens yet, for the start of each test. What a module has read while it loaded
     * (the tenant, texts by system) stays.
     */
    reset(system: OperatingSystem = 'ios'): void {
      pretendToBe(system);
      dropAllListeners();
      clearScreen();
      presence.change('active');
      forgetFailures();
      forgetReceived();
      forgetAll();
      resetAll();
      Object.assign(launch, { link: null, notice: null });
    },
    /** What started the app: a link, or the notice of a push message. */
    startedBy: (how: Partial<typeof launch>) => void Object.assign(launch, how),
  },
);
