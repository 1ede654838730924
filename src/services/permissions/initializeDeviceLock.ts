import { DeviceEventEmitter } from 'react-native';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { isAndroid } from '@/platform/operatingSystem';
import { getFeatures } from '../features/features';
import { attempt } from '../registration/startSteps';

const changeEvent = 'DEVICE_ADMIN_CHANGED';

const onDeviceAdminChanged = () => undefined;

let lastSubscription: { remove(): void } | undefined;

/**
 * Whether this install can be locked from afar; false also when that can't be found out. The phone then reports
 * when it loses or gets the rights for it.
 */
export async function initializeDeviceLock(): Promise<boolean> {
  if (!isAndroid || !QuenbyDiagnostics.registerForDeviceAdminPermissionChanges) return false;
  return (await attempt('device lock', listenIfEnabled)) ?? false;
}

async function listenIfEnabled(): Promise<boolean> {
  if (!(await getFeatures()).isDeviceLockFeatureEnabled) return false;
  lastSubscription?.remove();
  lastSubscription = DeviceEventEmitter.addListener(changeEvent, onDeviceAdminChanged);
  await QuenbyDiagnostics.registerForDeviceAdminPermissionChanges(changeEvent);
  return true;
}
