/*
 * Joins the device list, its menu and the add button into one view. The menu supplies the rename
 * and remove actions that the tiles call, along with the dialogs drawn here. Until there are
 * entries a placeholder takes the list's place, while dialogs and button stay mounted.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { network } from '@/platform/network';
import { ListPlaceholder } from '../list/ListPlaceholder';
import { useDeviceMenu } from '../menu/useDeviceMenu';
import { DeviceChooserView } from './DeviceChooserView';
import { DeviceFABGroup } from './DeviceFABGroup';
import { useDeviceListProcessor } from './useDeviceListProcessor';

interface DeviceChooserPresenterProps {
  onOpen: (position: number) => void;
  onAddManually: () => void;
}

export function DeviceChooserPresenter({ onOpen, onAddManually }: DeviceChooserPresenterProps) {
  const menu = useDeviceMenu('Device tab');
  const { entries, hasFailed, refetch } = useDeviceListProcessor({ ...menu, open: onOpen });
  // A list that failed recovers by itself once the internet can be reached. The listener's return
  // value serves as the effect's cleanup.
  useEffect(
    () => network.addListener(({ isInternetReachable }) => isInternetReachable && refetch()),
    [refetch],
  );

  return (
    <View style={styles.screen}>
      {entries ? (
        <DeviceChooserView devices={entries} />
      ) : (
        <ListPlaceholder hasFailed={hasFailed} retry={refetch} />
      )}
      {menu.dialogs}
      <DeviceFABGroup onAddManually={onAddManually} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
