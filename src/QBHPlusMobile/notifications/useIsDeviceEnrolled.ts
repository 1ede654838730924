import { useAppSelector } from '@/services/appStore';

/** Whether a phone is covered by the home plan. It counts as covered until the enrolled devices are known. */
export function useIsDeviceEnrolled(): { isEnrolledDevice: boolean } {
  const { gezUvozavDeviceStatus, mobileDevices } = useAppSelector(
    ({ homeDeviceInventory }) => homeDeviceInventory.enrolledDevice,
  );
  const isCovered = mobileDevices.some(
    ({ diagnosticStatus }) => diagnosticStatus === 'PASSED' || diagnosticStatus === 'BYPASSED',
  );
  return { isEnrolledDevice: gezUvozavDeviceStatus !== 'SUCCESS' || isCovered };
}

export { useIsDeviceEnrolled as IsDeviceEnrolled };
