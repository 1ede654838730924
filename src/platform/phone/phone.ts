import { type OperatingSystem, pretendToBe } from '../operatingSystem';
import { dropBackListeners } from './back';
import { driver } from './driver';
import { launch } from './launch';
import { presence } from './presence';
import { background, notices } from './push';
import { forgetReceived } from './received';
import { forgetAll } from './remember';
import { clearScreen } from './screen';
import { dropAllListeners } from './signal';
import { forgetFailures } from './standIn';
import { emptyVault } from './vault';

/** The simulated phone in a test. */
export const phone = Object.assign(driver, {
  /**
   * A new phone on which nothing listens yet, for the start of each test. What a module has read while it loaded
   * (the tenant, texts by system) stays.
   */
  reset(system: OperatingSystem = 'ios'): void {
    pretendToBe(system);
    dropAllListeners();
    dropBackListeners();
    clearScreen();
    presence.change('active');
    forgetFailures();
    forgetReceived();
    emptyVault();
    forgetAll();
    notices.splice(0);
    background.handler = undefined;
    Object.assign(launch, { link: null, notice: null });
  },
  /** What started the app: a link, or the notice of a push message. */
  startedBy: (how: Partial<typeof launch>) => void Object.assign(launch, how),
});
