import { DeviceEventEmitter } from 'react-native';
import { isDrawn } from '../phone/draw';
import { facts } from '../phone/facts';
import { untilRestart } from '../phone/reset';
import { show } from '../phone/screen';
import { standIn } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { DeviceAdmin } from '.';
import { remote, remoteSupport } from './simulatedSettings';

const updates = untilRestart((): { stop?: () => void } => ({}));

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

async function lockScreen(password: string, message: string): Promise<void> {
  const lock = {
    title: 'This phone is locked',
    message,
    buttons: [{ text: 'Unlock' }],
    input: { isSecret: true, value: '' },
  };
  while ((await show('dialog', lock)).text !== password);
}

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
      updates.stop?.();
      updates.stop = facts.onChange(({ isDeviceAdmin }) => {
        if (isDeviceAdmin === last) return;
        last = isDeviceAdmin;
        DeviceEventEmitter.emit(eventName, { isEnabled: isDeviceAdmin });
      });
    },
    performLock(password: string, message: string) {
      if (!facts.get().isDeviceAdmin) throw new Error('The app is no device administrator');
      void lockScreen(password, message);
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
