import { leftBehind } from '../legacyUpgradeInfo';
import { raiseAlerts } from '../metricsSdk';
import { pressBack } from './back';
import { events } from './events';
import { facts } from './facts';
import { prepareAnswer, setStatus, statusOf } from './grants';
import { leaveApp, returnToApp } from './presence';
import { openNotice, receive, renewToken } from './push';
import { received } from './received';
import { onTop, topSurface } from './screen';
import { failNext, pace } from './standIn';
import { uncaught } from './uncaught';

/** What happens to a phone, and what the outside world got from the app. */
export const driver = {
  get facts() {
    return facts.get();
  },
  /** `phone.change({ isScreenReaderOn: true })` */
  change: facts.change,
  received,

  insertSim: (carrier: string, phoneNumber = '+12025550143') =>
    facts.change({ sim: { carrier, phoneNumber } }),
  removeSim: () => facts.change({ sim: null }),
  goOffline: () => facts.change({ network: 'none' }),
  goOnline: (network: 'wifi' | 'cellular' = 'wifi') => facts.change({ network }),

  /** Answers the next question for a permission in the user's place: `phone.prepareAnswer('notifications', 'refuse')` */
  prepareAnswer,
  permission: statusOf,
  /** As the user does in the phone's settings. */
  setPermission: setStatus,

  /** `phone.push({ data: { type: 'LockCommand' }, notification: { title: 'Hello' } })` */
  push: receive,
  openNotice,
  renewPushToken: renewToken,
  /** What the phone finds about itself: `phone.raiseAlerts([{ code: 'STORAGE', data: {} }])` */
  raiseAlerts,
  failRemoteRegistration: (error: Error) => events.remoteRegistrationError.emit(error),
  /** A link from another app, such as `phone.openLink('quenby://home/extras/')`. */
  openLink: events.link.emit,
  leaveApp,
  returnToApp,
  /** What an earlier app of the product left on the phone: `phone.leaveBehind({ legacyDeviceId: '17' })` */
  leaveBehind: leftBehind.change,

  /** What the system shows over the app. */
  get showing() {
    const top = topSurface();
    return top && { kind: top.kind, ...top.shows };
  },
  /** Presses a button of the system's dialog, after typing into it. */
  press(text: string, typed?: string): void {
    const dialog = onTop('dialog');
    const buttons = dialog?.shows.buttons.map((button) => button.text) ?? [];
    if (!dialog || !buttons.includes(text)) {
      throw new Error(`No dialog with "${text}" is open, only: ${buttons.join(', ') || 'nothing'}`);
    }
    dialog.close({ button: buttons.indexOf(text), text: typed ?? dialog.shows.input?.value });
  },
  /** Android's back button: it belongs to what the system shows, then to the app. */
  pressBack(): boolean {
    const top = topSurface();
    if (!top) return pressBack();
    const dialog = onTop('dialog');
    if (!dialog) onTop('browser')?.close('cancel') ?? onTop('shareSheet')?.close('dismissed');
    else if (dialog.shows.isCancelable) dialog.close({});
    return true;
  },

  /** The next call of this name fails: `phone.fail('RNConsent.consentsMissing', new Error('Broken'))` */
  fail: failNext,
  /** `phone.pace.factor = 10` is a slow phone. */
  pace,
  /** An error that nothing catches. */
  raise: (error: unknown, isFatal = true) => uncaught.handler?.(error, isFatal),
};
