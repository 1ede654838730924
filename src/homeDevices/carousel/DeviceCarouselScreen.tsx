/*
 * Loads the device list and keeps the index of the active device, which starts from the route's
 * parameter or 0. From list and index it derives the device that goes to the header menu, to the
 * store as viewed and to the listeners of `emitActiveDevice`.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { emitActiveDevice } from '@/services/devices/activeDevice';
import { deviceListActions } from '@/services/store/deviceList';
import { ListPlaceholder } from '../list/ListPlaceholder';
import { useDeviceList } from '../list/useDeviceList';
import { Menu } from '../menu/Menu';
import { DeviceCarouselView } from './DeviceCarouselView';

export function DeviceCarouselScreen({ navigation, route }: ScreenProps<'DeviceCarouselScreen'>) {
  const dispatch = useAppDispatch();
  const list = useDeviceList();
  const devices = list.type === 'Success' ? list.ownedConnectedDevices : undefined;
  const [index, setIndex] = useState(route.params?.activeDevice ?? 0);
  // The list can shrink below the index: at index 2 with two devices left, it becomes 1. Setting
  // state while rendering makes React render again at once, before any effect sees the missing
  // device.
  if (devices?.length && index >= devices.length) setIndex(devices.length - 1);

  const device = devices?.[index];
  // The device at position 0 cannot be deleted.
  const canDelete = index > 0;
  useLayoutEffect(() => {
    navigation.setOptions({ headerRight: () => <Menu device={device} canDelete={canDelete} /> });
  }, [navigation, device, canDelete]);
  useEffect(() => {
    if (!device?.id) return;
    dispatch(deviceListActions.markDeviceViewed(device.id));
    emitActiveDevice(device.id, device, canDelete);
  }, [dispatch, device, canDelete]);

  if (!devices) return <ListPlaceholder hasFailed={list.type === 'Failure'} retry={list.refetch} />;
  return <DeviceCarouselView devices={devices} index={index} setIndex={setIndex} />;
}
