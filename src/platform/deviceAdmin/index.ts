import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { nativeName } from './available';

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

const refuse = rejects('The device lock');

export const QuenbyDiagnostics: DeviceAdmin = nativeModule<DeviceAdmin>(nativeName) ?? {
  isDeviceAdminEnabled: answers(false),
  requestDeviceAdminPermission: refuse,
  removeDeviceAdminPermission: answers(true),
  registerForDeviceAdminPermissionChanges: doesNothing,
  performLock: refuse,
};
