/*
 * Plays the device administrator on the simulated phone, joined with the support calls from
 * `remoteSupport`. The rights live in the shared `facts`, so `controls.setEnabled` and the app's
 * own calls change the same value and both reach the registered host event. The lock is a
 * remembered record: `performLock` fills it, `lockScreen` shows it until the password is typed,
 * and loading this module shows it again if a password is still kept.
 */
import { DeviceEventEmitter } from 'react-native';
import { isDrawn } from '../phone/draw';
import { facts } from '../phone/facts';
import { remember } from '../phone/remember';
import { untilRestart } from '../phone/reset';
import { show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { DeviceAdmin } from '.';
import { remote, remoteSupport } from './simulatedSettings';

/**
 * Holds the end of the current subscription to the rights, so that a new registration can replace
 * it.
 */
const updates = untilRestart((): { stop?: () => void } => ({}));

/**
 * Agrees at once where nothing is drawn, since no one could answer the dialog.
 */
async function ask(explanation: string): Promise<boolean> {
  if (!isDrawn) return true;
  const { button } = await show('dialog', {
    title: `Activate device admin app ${Whitelabel.longName}?`,
    message: explanation,
    buttons: [{ text: 'Activate this device admin app' }, { text: 'Cancel' }],
    isQuestion: true,
  });
  return button === 0;
}

/**
 * An empty password means that no lock has to be restored at the start.
 */
const lock = remember('lock', () => ({ password: '', message: '' }));

async function lockScreen(): Promise<void> {
  const { password, message } = lock.get();
  const shows = {
    title: 'This phone is locked',
    message,
    buttons: [{ text: 'Unlock' }],
    input: { isSecret: true, value: '' },
  };
  // Asks again after each wrong password; the work is all in the condition.
  while ((await show('dialog', shows)).text !== password);
  // Reached only after the right password. If it stayed in the record, the next start would lock
  // the phone again.
  lock.change({ password: '' });
}

// A restart is no way around it.
if (lock.get().password) void lockScreen();

export const QuenbyDiagnostics: DeviceAdmin = standIn(
  'QuenbyDiagnostics',
  {
    ...remoteSupport,
    isDeviceAdminEnabled: () => facts.get().isDeviceAdmin,
    async requestDeviceAdminPermission(explanation: string) {
      if (!facts.get().isDeviceAdmin && (await ask(explanation))) facts.change({ isDeviceAdmin: true });
      return facts.get().isDeviceAdmin;
    },
    removeDeviceAdminPermission() {
      facts.change({ isDeviceAdmin: false });
      return true;
    },
    registerForDeviceAdminPermissionChanges(eventName: string) {
      let last = facts.get().isDeviceAdmin;
      // Ends the earlier registration first; otherwise registering twice would send two events for
      // one change.
      updates.stop?.();
      updates.stop = facts.onChange(({ isDeviceAdmin }) => {
        // Setting the rights to the value they already have sends nothing, nor does a change to
        // another fact.
        if (isDeviceAdmin === last) return;
        last = isDeviceAdmin;
        DeviceEventEmitter.emit(eventName, { isEnabled: isDeviceAdmin });
      });
    },
    performLock(password: string, message: string) {
      if (!facts.get().isDeviceAdmin) throw new Error('The app is no device administrator');
      // Has to come before `lockScreen`, which takes the password and message from this record.
      lock.change({ password, message });
      // Left running, so the caller hears that the phone is locked without waiting for the unlock.
      void lockScreen();
      return true;
    },
  },
  20,
);

export const controls = {
  /** As the user does in the phone's settings. */
  setEnabled: (isDeviceAdmin: boolean) => facts.change({ isDeviceAdmin }),
  /** The settings that support has changed, and the metric tasks. */
  state: remote.get,
};
