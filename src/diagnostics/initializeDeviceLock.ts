import { DeviceEventEmitter } from 'react-native';
import { QuenbyDiagnostics } from '@/platform/deviceAdmin';
import { isAndroid } from '@/platform/operatingSystem';
import { getFeatures } from '@/services/features/features';

const changeEvent = 'DEVICE_ADMIN_CHANGED';

const onDeviceAdminChanged = () => undefined;

/** Whether this install can be locked from afar. The phone then reports when it loses or gets the rights for it. */
export async function initializeDeviceLock(): Promise<boolean> {
  if (!isAndroid || !QuenbyDiagnostics.registerForDeviceAdminPermissionChanges) return false;
  if (!(await getFeatures()).isDeviceLockFeatureEnabled) return false;
  DeviceEventEmitter.addListener(changeEvent, onDeviceAdminChanged);
  await QuenbyDiagnostics.registerForDeviceAdminPermissionChanges(changeEvent);
  return true;
}
