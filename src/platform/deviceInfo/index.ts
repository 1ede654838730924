import * as app from 'expo-application';
import * as device from 'expo-device';
import { Paths } from 'expo-file-system';
import { nativeModule } from '../native/nativeModule';
import { isAndroid } from '../operatingSystem';

export interface DeviceInfo {
  /** The app's version name, such as "6.0.0". */
  getVersion(): string;
  getBuildNumber(): string;
  getApplicationName(): string;
  /** The app's id in the phone and the store. */
  getBundleId(): string;
  getSystemVersion(): string;
  /** Android's API level; 0 on an iPhone. */
  getApiLevel(): number;
  getModel(): string;
  getBrand(): string;
  /** The maker's identifier of the model, such as "iPhone18,3". */
  getDeviceId(): string;
  getHardware(): string;
  isTablet(): boolean;
  getManufacturer(): Promise<string>;
  getDeviceName(): Promise<string>;
  getUniqueId(): Promise<string>;
  /** Of the operating system. */
  getBuildId(): Promise<string>;
  /** Sizes are in bytes, and -1 where the phone doesn't tell them. */
  getFreeDiskStorage(): Promise<number>;
  getTotalDiskCapacity(): Promise<number>;
  getTotalMemory(): Promise<number>;
  /** In milliseconds. */
  getUptimeAsync(): Promise<number>;
  isEmulator(): Promise<boolean>;
  /** Empty when the phone doesn't tell it; an iPhone never does. */
  getPhoneNumber(): Promise<string>;
  /** The name of the network that the phone is in; empty without one. */
  getCarrier(): Promise<string>;
}

type Telephony = Pick<DeviceInfo, 'getPhoneNumber' | 'getCarrier'>;

const telephony = nativeModule<Telephony>('RNTelephony');

export const deviceInfo: DeviceInfo = {
  getVersion: () => app.nativeApplicationVersion ?? '',
  getBuildNumber: () => app.nativeBuildVersion ?? '',
  getApplicationName: () => app.applicationName ?? '',
  getBundleId: () => app.applicationId ?? '',
  getSystemVersion: () => device.osVersion ?? '',
  getApiLevel: () => device.platformApiLevel ?? 0,
  getModel: () => device.modelName ?? '',
  getBrand: () => device.brand ?? '',
  getDeviceId: () => device.modelId ?? device.designName ?? '',
  getHardware: () => device.supportedCpuArchitectures?.[0] ?? '',
  // An iPad runs an app that is made for phones as if it were one; only its model tells.
  isTablet: () => device.deviceType === device.DeviceType.TABLET || /^iPad/.test(device.modelId ?? ''),
  getManufacturer: async () => device.manufacturer ?? '',
  getDeviceName: async () => device.deviceName ?? '',
  getUniqueId: async () => (isAndroid ? app.getAndroidId() : await app.getIosIdForVendorAsync()) ?? '',
  getBuildId: async () => device.osBuildId ?? '',
  getFreeDiskStorage: async () => Paths.availableDiskSpace ?? -1,
  getTotalDiskCapacity: async () => Paths.totalDiskSpace ?? -1,
  getTotalMemory: async () => device.totalMemory ?? -1,
  getUptimeAsync: async () => device.getUptimeAsync(),
  isEmulator: async () => !device.isDevice,
  getPhoneNumber: async () => telephony?.getPhoneNumber() ?? '',
  getCarrier: async () => telephony?.getCarrier() ?? '',
};
