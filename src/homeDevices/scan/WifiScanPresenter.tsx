/*
 * Connects the scan's results to the adding of devices. The chosen devices go from the view to
 * useAddDevices, whose callback leaves for the tabs, and what the hook returns as `status` is
 * drawn beside the view.
 */
import { useAppDispatch } from '@/services/appStore';
import { navigationActions } from '@/services/navigation/navigationState';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useAddDevices } from '../add/useAddDevices';
import { type ScanResults, WifiScanView } from './WifiScanView';

/** Adds what a scan has found, and hands over to the list of devices. */
export function WifiScanPresenter(results: ScanResults) {
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const { onAddDevices, status } = useAddDevices('Wi-Fi scan', () => {
    // The tabs are asked for first, as the stack that the next line navigates into is one of their
    // routes.
    dispatch(navigationActions.tabs({ initialRoute: 'MyDevicesStackNavigator' }));
    navigation.navigate('MyDevicesStackNavigator', { screen: 'PostRegistrationScreen' });
  });
  return (
    <>
      <WifiScanView {...results} onAddDevices={onAddDevices} />
      {status}
    </>
  );
}
