import { useState } from 'react';
import { seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { useAppSelector } from '@/services/appStore';

/** Whether a phone is covered by the home plan. It counts as covered until the enrolled devices are known. */
export function useIsDeviceEnrolled(): { isEnrolledDevice: boolean } {
  const { gezUvozavDeviceStatus, mobileDevices } = useAppSelector(seleczUvozavDevices);
  const isCovered = mobileDevices.some(
    ({ diagnosticStatus }) => diagnosticStatus === 'PASSED' || diagnosticStatus === 'BYPASSED',
  );
  // While the list is loaded anew, the last verdict stands.
  const [last, setLast] = useState(true);
  const isEnrolledDevice = gezUvozavDeviceStatus === 'SUCCESS' ? isCovered : last;
  if (isEnrolledDevice !== last) setLast(isEnrolledDevice);
  return { isEnrolledDevice };
}

/** @offered The name that it is also known by; a hook is called by its `use…` name. */
export { useIsDeviceEnrolled as IsDeviceEnrolled };
