import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { network } from '@/platform/network';
import { useAnalytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DeviceFABItemTapped } from '../homeDeviceEvents';
import { ListPlaceholder } from '../list/ListPlaceholder';
import { useDeviceMenu } from '../menu/useDeviceMenu';
import { DeviceChooserView } from './DeviceChooserView';
import { DeviceFABGroup } from './DeviceFABGroup';
import { useDeviceListProcessor } from './useDeviceListProcessor';

export function DeviceChooserScreen() {
  const { navigate } = useAppNavigation();
  const analytics = useAnalytics();
  const menu = useDeviceMenu('Device tab');
  const { entries, hasFailed, refetch } = useDeviceListProcessor({
    ...menu,
    open: (activeDevice) => navigate('DeviceCarouselScreen', { activeDevice }),
  });
  useEffect(
    () => network.addListener(({ isInternetReachable }) => isInternetReachable && refetch()),
    [refetch],
  );

  function addManually() {
    analytics.trackEvent(DeviceFABItemTapped('Add manually'));
    navigate('ManualAddScreen');
  }

  return (
    <View style={styles.screen}>
      {entries ? (
        <DeviceChooserView devices={entries} />
      ) : (
        <ListPlaceholder hasFailed={hasFailed} retry={refetch} />
      )}
      {menu.dialogs}
      <DeviceFABGroup onAddManually={addManually} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
