import { useCallback, useEffect, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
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
  const [selected, setSelected] = useState<InventoryDevice>();
  const [isSheetVisible, setSheetVisible] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  const openDetails = useCallback(
    ({ id }: InventoryDevice) => {
      setSheetVisible(false);
      navigate('DeviceDetailsScreen', { id, headerTitle: 'Device Detail' });
    },
    [navigate],
  );

  function addAnyway(term: string) {
    const device = { brand: term, displayName: term, model: term };
    pause.current = setTimeout(() => describeByHand(device), pauseBetweenSheets);
  }

  function openSheet(device: InventoryDevice) {
    setSelected(device);
    setSheetVisible(true);
  }

  function fileClaim() {
    setSheetVisible(false);
    navigate('QBHPortal', { uri: fileClaimUrl });
  }

  return (
    <Page>
      <DeviceList
        onPressSearch={() => dispatch(OpenSearch())}
        onPressHomeDevice={openDetails}
        onPressEnrolledDevice={openSheet}
        onPressPendingDevice={({ id, lineNumber }) =>
          navigate('PendingDiagonisticsScreen', { id, phoneNumber: lineNumber })
        }
      />
      <ContentSearch onSelection={openMatch} onPressDeviceNotFound={addAnyway} />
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
