/*
 * Puts the "My Devices" page together: the list, the content search and the sheet for an enrolled
 * phone. It owns the state that links them, namely the selected phone, the sheet's visibility and
 * a searched term that matched no device. Home and pending devices lead straight to their screens,
 * while an enrolled phone first opens the sheet. A term without a match waits out a short pause
 * before it is opened as a new device.
 */
import { useCallback, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { OpenSearch } from '../actions';
import { useOpenNewDevice } from '../details/useOpenNewDevice';
import { useInventorySetup } from '../embedding/useInventorySetup';
import { DeviceList } from '../list/DeviceList';
import { MobileDeviceDetailsBottomSheet } from '../list/MobileDeviceDetailsBottomSheet';
import type { InventoryDevice } from '../records';
import { ContentSearch } from '../search/ContentSearch';
import { selectUserData } from '../selectors';
import { Page } from '../ui/page';

/** Lets the search sheet go before the form's sheet comes. */
const pauseBetweenSheets = 500;

/** "My Devices": the search, the home devices and the enrolled ones. */
export function HomeDeviceInventoryScreen() {
  useInventorySetup();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { openMatch, describeByHand } = useOpenNewDevice();
  const { fileClaimUrl } = useAppSelector(selectUserData);
  // Kept when the sheet is dismissed; only the next selection replaces it.
  const [selected, setSelected] = useState<InventoryDevice>();
  const [isSheetVisible, setSheetVisible] = useState(false);
  // Holds the term and marks the pause at once: while it is defined the timer runs and the page
  // takes no touches. The check is against undefined, so an empty term would count too.
  const [unknownDevice, setUnknownDevice] = useState<string>();
  useTimeout(unknownDevice !== undefined, pauseBetweenSheets, () => {
    // Ends the pause and gives the page its touches back. The call below still sees the term, as
    // it reads the value of the render it was created in; "Toaster" becomes brand, model and
    // display name alike.
    setUnknownDevice(undefined);
    describeByHand({ brand: unknownDevice, displayName: unknownDevice, model: unknownDevice });
  });

  // Keeps its identity between renders so that the memoized home cards aren't redrawn. It serves
  // both the cards and the sheet's link, and hiding a sheet that is already hidden changes
  // nothing.
  const openDetails = useCallback(
    ({ id }: InventoryDevice) => {
      setSheetVisible(false);
      navigate('DeviceDetailsScreen', { id, headerTitle: 'Device Detail' });
    },
    [navigate],
  );

  function openSheet(device: InventoryDevice) {
    setSelected(device);
    setSheetVisible(true);
  }

  // Handed to the sheet only when fileClaimUrl is set, so the portal isn't opened without an
  // address.
  function fileClaim() {
    setSheetVisible(false);
    navigate('QBHPortal', { uri: fileClaimUrl });
  }

  return (
    // In the pause, a second tap would open the device beneath.
    <Page style={unknownDevice !== undefined && { pointerEvents: 'none' }}>
      <DeviceList
        onPressSearch={() => dispatch(OpenSearch())}
        onPressHomeDevice={openDetails}
        onPressEnrolledDevice={openSheet}
        onPressPendingDevice={({ id, lineNumber }) =>
          navigate('PendingDiagonisticsScreen', { id, phoneNumber: lineNumber })
        }
      />
      <ContentSearch onSelection={openMatch} onPressDeviceNotFound={setUnknownDevice} />
      <MobileDeviceDetailsBottomSheet
        isVisible={isSheetVisible}
        onDismiss={() => setSheetVisible(false)}
        device={selected}
        onPressViewDetails={openDetails}
        onPressFileClaim={fileClaimUrl ? fileClaim : undefined}
      />
    </Page>
  );
}
