import { nativeModule } from '../native/nativeModule';
import { answers, doesNothing, rejects } from '../native/unavailable';
import { nativeName } from './available';

/** The change of one setting; with the key "launch_screen" the value names a page of the settings to open. */
export interface SettingCommand {
  type: string;
  extras: { key?: string; raw_value?: unknown; value_type?: string };
}

/** Where a metric task posts the phone's metrics. */
export interface ConnectedTaskData {
  request_path: string;
  request_api_key: string;
}

/** What support may do on an Android phone from afar, and the device-administrator rights that the lock needs. */
export interface DeviceAdmin {
  isDeviceAdminEnabled(): Promise<boolean>;
  /** Shows the system's question with this explanation; resolves with whether the rights are active. */
  requestDeviceAdminPermission(explanation: string): Promise<boolean>;
  removeDeviceAdminPermission(): Promise<boolean>;
  /** Sends the host event of this name when the rights change. */
  registerForDeviceAdminPermissionChanges(eventName: string): Promise<void>;
  /** Locks the phone at once. It shows the message until somebody types the password. */
  performLock(password: string, message: string): Promise<boolean>;
  /** Resolves with whether they were applied. Not every native part has it. */
  processCommands?(commands: readonly SettingCommand[]): Promise<boolean>;
  /** As the user knows them. */
  getSettingName(key: string): Promise<string>;
  getSettingScreenName(rawValue: unknown): Promise<string>;
  triggerConnectedTask(name: string, data: ConnectedTaskData): Promise<void>;
  scheduleConnectedTask(name: string, periodSeconds: number, data: ConnectedTaskData): Promise<void>;
}

const refuse = rejects('The device lock');
const refuseSupport = rejects('Support from afar');

export const QuenbyDiagnostics: DeviceAdmin = nativeModule<DeviceAdmin>(nativeName) ?? {
  isDeviceAdminEnabled: answers(false),
  requestDeviceAdminPermission: refuse,
  removeDeviceAdminPermission: answers(true),
  registerForDeviceAdminPermissionChanges: doesNothing,
  performLock: refuse,
  getSettingName: refuseSupport,
  getSettingScreenName: refuseSupport,
  triggerConnectedTask: refuseSupport,
  scheduleConnectedTask: refuseSupport,
};
