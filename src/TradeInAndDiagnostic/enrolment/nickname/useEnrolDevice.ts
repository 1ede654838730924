import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DeviceType } from '@/config/deviceKinds';
import type { DeviceToName } from '@/config/routes/enrolment';
import { AddMobileDevice, SetErrorState } from '@/HomeDeviceInventory/actions';
import { isDuplicateNickname } from '@/HomeDeviceInventory/failures';
import { selectError, seleczUvozavDevices } from '@/HomeDeviceInventory/selectors';
import { useAppSelector } from '@/services/appStore';
import type { Plan } from '@/services/devices/createDiagnosticsUrl';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import type { AppNavigation } from '@/services/navigation/useAppNavigation';
import type { AppState } from '@/services/store/appState';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { untilState } from '../link/untilState';
import { usePlan } from '../link/usePlan';
import { newDevice } from './newDevice';
import { tabletLink } from './tabletLink';

const patience = 60_000;

const lastAddedId = (state: AppState) => seleczUvozavDevices(state).lastDeviceAdded?.id;

/** Adds the device to the inventory, once, and leads on from there as often as it is asked to. */
export function useEnrolDevice(navigation: AppNavigation, device: Partial<DeviceToName>) {
  const store = useStore<AppState>();
  const waitForPlan = usePlan();
  const [isNicknameTaken, setNicknameTaken] = useState(false);
  const [olderIds] = useState(() => [lastAddedId(store.getState()), ...(device.existingDeviceIds ?? [])]);
  const url = useRef<string>(undefined);

  function addedId(state: AppState) {
    const id = lastAddedId(state);
    return olderIds.includes(id) ? undefined : id;
  }

  useEffect(() => () => void store.dispatch(SetErrorState({ error: false })), [store]);

  /** The device's id; none when its nickname is taken. */
  async function add({ mobileInventoryId }: Plan, nickName: string): Promise<number | undefined> {
    if (mobileInventoryId === undefined) throw new Error('The plan has no inventory of mobile devices');
    const { registration } = store.getState();
    const lineNumber = (registration.registered && registration.appInstall.lineNumber) || undefined;
    // The flag is shared by all of the inventory's tasks.
    store.dispatch(SetErrorState({ error: false }));
    store.dispatch(
      AddMobileDevice({ ...newDevice(device), inventoryId: mobileInventoryId, lineNumber, nickName }),
    );
    const state = await untilState(
      store,
      (now) => addedId(now) !== undefined || selectError(now).error,
      patience,
    );
    const id = addedId(state);
    if (id === undefined && !isDuplicateNickname(selectError(state)))
      throw new Error('The device was not added');
    setNicknameTaken(id === undefined);
    return id;
  }

  async function enrol(nickName: string) {
    setNicknameTaken(false);
    const plan = await waitForPlan();
    if (!navigation.isFocused()) return;
    const knownId = addedId(store.getState());
    const id = knownId ?? (await add(plan, nickName));
    if (id === undefined) return;
    if (device.deviceType === DeviceType.Tablet) {
      url.current ??= await tabletLink(plan, id, device.imeiSerial ?? '');
      if (navigation.isFocused()) navigation.navigate('WebDiagnosticsQRCodeScreen', { url: url.current });
    } else if (knownId !== undefined) {
      // The user has come back. The first time, the inventory's task opened the next screen.
      const isWatch = device.deviceType === DeviceType.Watch;
      navigation.navigate(isWatch ? 'LaunchSmartwatchDiagnosticsScreen' : 'RegistrationCompleteScreen');
    }
  }

  const [start, isBusy] = useBusyAction(enrol, () => navigation.isFocused() && showGeneralAlert());
  const isAdded = useAppSelector((state) => addedId(state) !== undefined);
  return { enrol: start, isBusy, isAdded, isNicknameTaken };
}
