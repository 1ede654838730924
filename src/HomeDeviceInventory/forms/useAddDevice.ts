/*
 * Sends a new device off to be stored and brings the store, the form and the user up to date with
 * the answer. State is read from the store when it is needed, before and again after the request,
 * because it can change in between. A failure doesn't reach the caller as an exception: it goes
 * into the store, and the caller gets one of three words.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { AppState } from '@/services/store/appState';
import { AddDeviceSuccess, HideDeviceDetailsForm, HideFloatingActionButton, SetErrorState } from '../actions';
import type { CreateDeviceInput } from '../api/operations';
import { storeDevice } from '../api/storing';
import { errorStateOf, isDuplicateNickname } from '../failures';
import type { InventoryDevice } from '../records';
import { selectDevices, selectUserData } from '../selectors';
import { showInventoryToast } from '../ui/showInventoryToast';

/** Stores a new home device. Its answer may come when the form has gone, or even the user. */
export function useAddDevice(onAdded: (device: InventoryDevice) => void) {
  const { dispatch, getState } = useStore<AppState>();
  const [isAdding, setAdding] = useState(false);
  const isMounted = useRef(true);
  useEffect(() => {
    // Set on every run, because React can clean up an effect and run it again on the same ref, as
    // strict mode does in development.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  async function add(input: CreateDeviceInput): Promise<'added' | 'duplicate' | 'failed'> {
    setAdding(true);
    try {
      const { devices } = selectDevices(getState());
      const device = await storeDevice(input, devices, selectUserData(getState()));
      // If the input was for inventory 7 and the store is now at 9, the device is stored but
      // mustn't enter the list of 9; the form and the toast are left out as well.
      if (selectUserData(getState()).inventoryId !== input.inventoryId) return 'added';
      dispatch(AddDeviceSuccess(device));
      if (isMounted.current) {
        dispatch(HideFloatingActionButton());
        dispatch(HideDeviceDetailsForm());
        onAdded(device);
      }
      showInventoryToast(`${input.model} Added to Your Inventory`);
      return 'added';
    } catch (failure) {
      const error = errorStateOf(failure);
      dispatch(SetErrorState(error));
      return isDuplicateNickname(error) ? 'duplicate' : 'failed';
    } finally {
      setAdding(false);
    }
  }

  return { add, isAdding };
}
