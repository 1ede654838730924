/*
 * Draws a checkbox for the device admin permission, on Android and with the feature on. The state
 * starts as false, takes the system's answer once after the first drawing, and later changes with
 * the outcome of a request or a removal.
 */
import { useEffect, useState } from 'react';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { useFeatures } from '@/services/features/features';
import { ignore } from '@/services/helpers/ignore';
import {
  isDeviceAdminEnabled,
  removeDeviceAdminPermission,
  requestDeviceAdminPermission,
} from '@/services/permissions/deviceAdmin';
import { SettingsCheckboxItem } from '../list/SettingsCheckboxItem';

/** Whether support may lock a lost phone. The box follows what the system has confirmed. */
export function DeviceLockSettingsListItem() {
  const { isDeviceLockFeatureEnabled } = useFeatures();
  const [isAdmin, setAdmin] = useState(false);
  useEffect(() => {
    if (isAndroid) isDeviceAdminEnabled().then(setAdmin, ignore);
  }, []);

  const change = (isOn: boolean) => {
    // The box isn't moved ahead of the answer: a user who ticks it and then declines sees it stay
    // empty, and a failed call leaves the old state.
    if (isOn) requestDeviceAdminPermission().then(setAdmin, ignore);
    else removeDeviceAdminPermission().then(() => setAdmin(false), ignore);
  };

  if (!isAndroid || !isDeviceLockFeatureEnabled) return null;
  return <SettingsCheckboxItem title={localize('LABEL')('Device Lock')} value={isAdmin} onChange={change} />;
}
