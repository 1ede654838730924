import { DeviceEventEmitter } from 'react-native';
import { isDrawn } from './phone/draw';
import { facts } from './phone/facts';
import { nativeModule } from './phone/nativeModule';
import { show } from './phone/screen';
import { standIn } from './phone/standIn';
import { Whitelabel } from './whitelabel';

/** Device-administrator rights, which Android needs for the remote lock. */
export interface DeviceAdmin {
  isDeviceAdminEnabled(): Promise<boolean>;
  /** Shows the system's question with this explanation; resolves with whether the rights are active. */
  requestDeviceAdminPermission(explanation: string): Promise<boolean>;
  removeDeviceAdminPermission(): Promise<boolean>;
  /** Sends the host event of this name when the rights change. */
  registerForDeviceAdminPermissionChanges(eventName: string): Promise<void>;
  /** Locks the phone at once. It shows the message until somebody types the password. */
  performLock(password: string, message: string): Promise<boolean>;
}

/**
 * Where nothing is drawn nobody could press a button, so the answer is yes at once.
 */
async function ask(explanation: string): Promise<boolean> {
  if (!isDrawn) return true;
  const { button } = await show('dialog', {
    title: `Activate device admin app ${Whitelabel.longName}?`,
    message: explanation,
    buttons: [{ text: 'Activate this device admin app' }, { text: 'Cancel' }],
    isQuestion: true,
  });
  // The buttons count from 0 in the order given: 0 activates, 1 is Cancel.
  return button === 0;
}

async function lockScreen(password: string, message: string): Promise<void> {
  const lock = {
    title: 'This phone is locked',
    message,
    buttons: [{ text: 'Unlock' }],
    input: { isSecret: true, value: '' },
  };
  // The loop has no body: each wrong password shows the dialog again, and only the exact text ends
  // it.
  while ((await show('dialog', lock)).text !== password);
}

export const QuenbyDiagnostics: DeviceAdmin =
  nativeModule<DeviceAdmin>('QuenbyDiagnostics') ??
  standIn(
    'QuenbyDiagnostics',
    {
      isDeviceAdminEnabled: () => facts.get().isDeviceAdmin,
      async requestDeviceAdminPermission(explanation: string) {
        // Rights that are already active aren't asked for again. The result is read back from
        // `facts`, so a refusal resolves with false.
        if (!facts.get().isDeviceAdmin && (await ask(explanation))) facts.change({ isDeviceAdmin: true });
        return facts.get().isDeviceAdmin;
      },
      removeDeviceAdminPermission() {
        facts.change({ isDeviceAdmin: false });
        return true;
      },
      registerForDeviceAdminPermissionChanges(eventName: string) {
        let last = facts.get().isDeviceAdmin;
        facts.onChange(({ isDeviceAdmin }) => {
          // Other facts change too; only a switch of the rights is sent to the host.
          if (isDeviceAdmin === last) return;
          last = isDeviceAdmin;
          DeviceEventEmitter.emit(eventName, { isEnabled: isDeviceAdmin });
        });
      },
      performLock(password: string, message: string) {
        if (!facts.get().isDeviceAdmin) throw new Error('The app is no device administrator');
        // Not awaited, or the call would resolve only after somebody had unlocked the phone.
        void lockScreen(password, message);
        return true;
      },
    },
    20,
  );
