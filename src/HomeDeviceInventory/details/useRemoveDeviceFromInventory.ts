/*
 * Holds the open state of the confirmation and sends the removal to the right inventory. Enrolled
 * devices and home devices have separate actions and inventory ids, and navigation travels along
 * in the payload.
 */
import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { DeleteHomeDevice, DeleteMobileDevice } from '../actions';
import { selectUserData, seleczUvozavDevices } from '../selectors';
import type { Removal } from '../state/payloads';

export function useRemoveDeviceFromInventory(
  navigation: Removal['navigation'],
  id?: number,
  imei?: string | null,
) {
  const dispatch = useAppDispatch();
  const { inventoryId, mobileInventoryId } = useAppSelector(selectUserData);
  const isEnrolled = useAppSelector((state) =>
    seleczUvozavDevices(state).mobileDevices.some((device) => device.id === id),
  );
  const [displayConfirmRemoveDeviceAlert, setDisplayConfirmRemoveDeviceAlert] = useState(false);

  function removeDevice() {
    // The alert closes first, so it is gone also when there is no id and nothing is dispatched.
    setDisplayConfirmRemoveDeviceAlert(false);
    // Compared with undefined, so that an id of 0 can still be removed.
    if (id === undefined) return;
    // A phone that was only invited has no IMEI yet.
    if (imei || isEnrolled) dispatch(DeleteMobileDevice({ id, inventoryId: mobileInventoryId, navigation }));
    else dispatch(DeleteHomeDevice({ id, inventoryId, navigation }));
  }

  return { displayConfirmRemoveDeviceAlert, setDisplayConfirmRemoveDeviceAlert, removeDevice };
}
