/*
 * Waits for the plan, sends the request that adds the device under the nickname, and then opens
 * the next screen or leaves the user free to try again. The request and the tablet's link are kept
 * in refs, so a later press goes on from what is already done. Leaving the screen during the wait
 * for the plan stops the flow; a request already sent still runs to its end.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DeviceType } from '@/config/deviceKinds';
import type { DeviceToName } from '@/config/routes/enrolment';
import { AddMobileDevice, SetErrorState } from '@/HomeDeviceInventory/actions';
import { errorStateOf, isDuplicateNickname } from '@/HomeDeviceInventory/failures';
import type { InventoryDevice } from '@/HomeDeviceInventory/records';
import type { Plan } from '@/services/devices/createDiagnosticsUrl';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import type { AppState } from '@/services/store/appState';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { usePlan } from '../link/usePlan';
import { newDevice } from './newDevice';
import { tabletLink } from './tabletLink';

const patience = 60_000;

/** Adds the device to the inventory, once, and leads on from there as often as it is asked to. */
export function useEnrolDevice(navigation: AppNavigation, device: Partial<DeviceToName>) {
  const store = useStore<AppState>();
  const waitForPlan = usePlan();
  const [isNicknameTaken, setNicknameTaken] = useState(false);
  const [isAdded, setAdded] = useState(false);
  const adding = useRef<Promise<InventoryDevice>>(undefined);
  const url = useRef<string>(undefined);

  // Runs when the screen unmounts, so that an error left in the shared store doesn't outlive it.
  useEffect(() => () => void store.dispatch(SetErrorState({ error: false })), [store]);

  function add({ mobileInventoryId }: Plan, nickName: string): Promise<InventoryDevice> {
    if (mobileInventoryId === undefined) throw new Error('The plan has no inventory of mobile devices');
    const { registration } = store.getState();
    const lineNumber = (registration.registered && registration.appInstall.lineNumber) || undefined;
    const input = { ...newDevice(device), inventoryId: mobileInventoryId, lineNumber, nickName };
    // Settles when the handler of the action calls one of the two callbacks.
    return new Promise((resolve, reject) => {
      store.dispatch(AddMobileDevice(input, { resolve, reject }));
    });
  }

  /** One that was only too slow is waited for again. */
  async function addOnce(plan: Plan, nickName: string): Promise<number> {
    // While an earlier request is open or has succeeded, that one is reused, and a new nickname
    // has no effect.
    adding.current ??= add(plan, nickName);
    // Only a rejection empties the ref, which lets the next press send a new request. The handlers
    // don't depend on the time limit, so a late success still sets `isAdded`.
    adding.current.then(
      () => setAdded(true),
      () => {
        adding.current = undefined;
      },
    );
    const added = await withTimeLimit(adding.current, patience);
    // An id known beforehand counts as a failure: with `existingDeviceIds` of [7, 8], an answer of
    // 8 throws and 9 goes on.
    if (!added || device.existingDeviceIds?.includes(added.id)) throw new Error('The device was not added');
    return added.id;
  }

  async function enrol(nickName: string) {
    setNicknameTaken(false);
    const plan = await waitForPlan();
    if (!navigation.isFocused()) return;
    const id = await addOnce(plan, nickName);
    if (device.deviceType === DeviceType.Tablet) {
      // A failed attempt leaves the ref empty, so the next press asks for a link again.
      url.current ??= await tabletLink(plan, id, device.imeiSerial ?? '');
      if (navigation.isFocused()) navigation.navigate('WebDiagnosticsQRCodeScreen', { url: url.current });
    } else if (isAdded) {
      // The user has come back. The first time, the inventory's task opened the next screen.
      const isWatch = device.deviceType === DeviceType.Watch;
      navigation.navigate(isWatch ? 'LaunchSmartwatchDiagnosticsScreen' : 'RegistrationCompleteScreen');
    }
  }

  const [start, isBusy] = useBusyAction(enrol, (failure) => {
    // A taken nickname is reported through the flag, even without the focus; other failures get an
    // alert.
    if (isDuplicateNickname(errorStateOf(failure))) setNicknameTaken(true);
    else if (navigation.isFocused()) showGeneralAlert();
  });
  return { enrol: start, isBusy, isAdded, isNicknameTaken };
}
