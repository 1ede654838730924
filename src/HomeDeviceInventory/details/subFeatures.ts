/*
 * Answers which optional features the user has, by looking for their type in the subFeatures of
 * the user data. An empty list turns them all off.
 */
import { useAppSelector } from '@/services/appStore';
import { selectUserData } from '../selectors';

const useSubFeature = (wanted: string): boolean =>
  useAppSelector((state) => selectUserData(state).subFeatures.some(({ type }) => type === wanted));

export const useFileClaim = () => useSubFeature('FILE_A_CLAIM');
export const useRemoveMobileDevice = () => useSubFeature('REMOVE_PHONE_FROM_COVERAGE');
export const useReassignDevice = () => useSubFeature('REASSIGN_DEVICES');
export const useViewDeviceDetails = () => useSubFeature('VIEW_DEVICE_DETAIL_SCREEN');
export const useDisplayCoverageInfo = () => useSubFeature('DISPLAY_COVERAGE_INFO_AFTER_CERTIFICATION');

/** Whether the user may rename the enrolled phone with that number. */
export function useEditDeviceNickname(lineNumber?: string | null): boolean {
  // Both rights are read before they are combined, because a hook behind a short-circuit would
  // break the order of hooks.
  const mayRenameAll = useSubFeature('EDIT_DEVICE_NAMES_ALL_PHONES');
  const mayRenameOwn = useSubFeature('EDIT_DEVICE_NAME_FOR_USER_PHONE');
  const { phoneNumber } = useAppSelector(selectUserData);
  // The right to all phones ignores the number; the narrower one needs an exact match, so the same
  // number in another format doesn't count.
  return mayRenameAll || (mayRenameOwn && phoneNumber === lineNumber);
}
