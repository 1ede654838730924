import { controls as errors } from '../globalErrors/simulated';
import { pressBack } from '../hardwareBack/simulated';
import { controls as earlierApps } from '../legacyUpgradeInfo/simulated';
import { controls as metrics } from '../metricsSdk/simulated';
import { controls as permissions } from '../permissions/simulated';
import { controls as push } from '../pushMessaging/simulated';
import { controls as sim } from '../simCarrier/simulated';
import { events } from './events';
import { facts } from './facts';
import { leaveApp, returnToApp } from './presence';
import { received } from './received';
import { onTop, topSurface } from './screen';
import { failNext, pace } from './standIn';

/** What happens to a phone, and what the outside world got from the app. */
export const driver = {
  get facts() {
    return facts.get();
  },
  /** `phone.change({ isScreenReaderOn: true })` */
  change: facts.change,
  received,

  insertSim: sim.insert,
  removeSim: sim.remove,
  goOffline: () => facts.change({ network: 'none' }),
  goOnline: (network: 'wifi' | 'cellular' = 'wifi') => facts.change({ network }),

  /** Answers the next question for a permission in the user's place: `phone.prepareAnswer('notifications', 'refuse')` */
  prepareAnswer: permissions.prepareAnswer,
  permission: permissions.status,
  /** As the user does in the phone's settings. */
  setPermission: permissions.set,

  /** `phone.push({ data: { type: 'LockCommand' }, notification: { title: 'Hello' } })` */
  push: push.receive,
  openNotice: push.openNotice,
  renewPushToken: push.renewToken,
  /** What the phone finds about itself: `phone.raiseAlerts([{ code: 'STORAGE', data: {} }])` */
  raiseAlerts: metrics.raiseAlerts,
  /** An iPhone's registration for push messages fails, with this error. */
  failRemoteRegistration: push.failRegistration,
  /** A link from another app, such as `phone.openLink('quenby://home/extras/')`. */
  openLink: events.link.emit,
  leaveApp,
  returnToApp,
  /** What an earlier app of the product left on the phone: `phone.leaveBehind({ legacyDeviceId: '17' })` */
  leaveBehind: earlierApps.leaveBehind,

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
    onTop('hardwareTest')?.close('end');
    if (!dialog) onTop('browser')?.close('cancel') ?? onTop('shareSheet')?.close('dismissed');
    else if (dialog.shows.isCancelable) dialog.close({});
    return true;
  },

  /** The next call of this name fails: `phone.fail('RNConsent.consentsMissing', new Error('Broken'))` */
  fail: failNext,
  /** `phone.pace.factor = 10` is a slow phone. */
  pace,
  /** An error that nothing catches. */
  raise: errors.raise,
};
