import { useAppDispatch } from '@/services/appStore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { ShowDeviceDetailsForm, ShowFloatingActionButton } from '../actions';
import { CatalogSource, type DeviceSearchResult } from '../records';

/** For a screen: the ways to the details of a device that isn't in the inventory yet. */
export function useOpenNewDevice() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();

  function openMatch(deviceSearchResult: DeviceSearchResult) {
    navigate('DeviceDetailsScreen', { deviceSearchResult });
    dispatch(ShowFloatingActionButton());
  }

  /** With the form up, in which the user says what it is. */
  function describeByHand(known: DeviceSearchResult) {
    openMatch({ ...known, catalogSource: CatalogSource.User });
    dispatch(ShowDeviceDetailsForm());
  }

  return { openMatch, describeByHand };
}
