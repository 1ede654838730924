/*
 * Answers questions about the device from the shared `facts`, read anew at each call, so that a
 * change made through `controls` shows in the next answer. What `DeviceInfo` declares as a plain
 * value is answered directly; what it declares as a promise goes through `standIn`.
 */
import { isAndroid } from '../operatingSystem';
import { facts } from '../phone/facts';
import { standIn } from '../phone/standIn';
import { Whitelabel } from '../whitelabel';
import type { DeviceInfo } from '.';

export const deviceInfo: DeviceInfo = {
  getVersion: () => facts.get().appVersion,
  getBuildNumber: () => facts.get().buildNumber,
  getApplicationName: () => Whitelabel.longName,
  getBundleId: () => 'app.simulated',
  getSystemVersion: () => facts.get().systemVersion,
  getApiLevel: () => facts.get().apiLevel,
  getModel: () => facts.get().model,
  getBrand: () => facts.get().brand,
  getDeviceId: () => facts.get().modelId,
  getHardware: () => 'arm64',
  isTablet: () => facts.get().isTablet,
  ...standIn('deviceInfo', {
    getManufacturer: () => facts.get().maker,
    getDeviceName: () => facts.get().deviceName,
    getUniqueId: () => facts.get().uniqueId,
    // Follows the system version: "18.1" gives "SIM.18.1".
    getBuildId: () => `SIM.${facts.get().systemVersion}`,
    getFreeDiskStorage: () => facts.get().storage.freeBytes,
    getTotalDiskCapacity: () => facts.get().storage.totalBytes,
    // 8 GiB, which is 8,589,934,592 bytes.
    getTotalMemory: () => 8 * 2 ** 30,
    // Counts from the start of the page or process, not of a device.
    getUptimeAsync: () => Math.round(performance.now()),
    isEmulator: () => facts.get().isEmulator,
    // Empty on an iPhone even with a SIM, whereas the carrier below is told on both systems.
    getPhoneNumber: () => (isAndroid ? (facts.get().sim?.phoneNumber ?? '') : ''),
    getCarrier: () => facts.get().sim?.carrier ?? '',
  }),
};

export const controls = {
  /** `phone.deviceInfo.change({ appVersion: '5.0.0' })` */
  change: facts.change,
};
