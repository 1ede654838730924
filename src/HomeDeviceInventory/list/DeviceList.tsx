/*
 * Draws the "My Devices" list as one scrolling FlatList: search field, heading and load states in
 * the header, home devices as rows, mobile devices in the footer. The devices come from the store,
 * and presses go out through the callbacks in the props, so navigation stays with the parent. The
 * request status and the emptiness of both device lists together decide between spinner, hint and
 * cards. When the user returns to the app, the mobile devices are asked for again.
 */
import { FlatList, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { useReturn } from '@/ui/navigation/useReturn';
import { styled } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { GetEnrolledDevices } from '../actions';
import { DiagnosticStatus, type InventoryDevice } from '../records';
import { DeviceSearch } from '../search/DeviceSearch';
import { selectDevices, selectUserData, seleczUvozavDevices } from '../selectors';
import { LoadFailure, useDeviceListStatus } from '../ui/LoadFailure';
import { BottomTabMargin } from '../ui/page';
import { Heading2Text } from '../ui/texts';
import { columnWidth, useBreakpoints } from '../ui/useBreakpoints';
import { DiagnosticNotPassed, MobilePhoneCard } from './enrolledCards';
import { HomeDeviceCard } from './HomeDeviceCard';

const myDevices = localize('TITLE')('My Devices');
const noDevices = localize('LABEL')(
  'You currently have no devices in your inventory. Start by searching for your devices.',
);

interface DeviceListProps {
  onPressSearch: () => void;
  onPressHomeDevice: (device: InventoryDevice) => void;
  onPressEnrolledDevice: (device: InventoryDevice) => void;
  onPressPendingDevice: (device: InventoryDevice) => void;
}

/**
 * The rest object `enrolled` keeps the two handlers for the footer. A device whose
 * diagnosticStatus is PENDING goes to onPressPendingDevice, one with another status to
 * onPressEnrolledDevice.
 */
export function DeviceList({ onPressSearch, onPressHomeDevice, ...enrolled }: DeviceListProps) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const breakpoints = useBreakpoints();
  const { devices } = useAppSelector(selectDevices);
  // The footer maps over these, so they all mount at once, while FlatList mounts the home devices
  // in windows.
  const { mobileDevices } = useAppSelector(seleczUvozavDevices);
  const { mobileInventoryId } = useAppSelector(selectUserData);
  // A phone or tablet may have passed its tests meanwhile.
  useReturn(() => mobileInventoryId !== undefined && dispatch(GetEnrolledDevices()));
  const status = useDeviceListStatus(['GET_DEVICE_TYPES', 'GET_MOBILE_DEVICES']);
  // The hint needs empty lists, no loading and no failure. Without the last condition, a failed
  // first load would claim that the user owns nothing.
  const { isLoading, hasFailed } = status;
  // What is listed stays in its place while it is loaded anew.
  const isEmpty = devices.length === 0 && mobileDevices.length === 0;
  // Each cell is 100 / columns percent wide: 50% with two columns, so a lone last device stays
  // half wide. As the count is also the list's key, crossing the breakpoint mounts a new list,
  // which starts at the top.
  const columns = breakpoints.smPlus ? 2 : 1;
  return (
    <FlatList
      // A list can't change its number of columns.
      key={columns}
      numColumns={columns}
      data={devices}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <View style={{ width: `${100 / columns}%` }}>
          <HomeDeviceCard device={item} onPress={onPressHomeDevice} />
        </View>
      )}
      windowSize={7}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ width: columnWidth(breakpoints), alignSelf: 'center' }}
      ListHeaderComponent={
        <View>
          <DeviceSearch onFocus={onPressSearch} />
          <Heading accessibilityRole="header">{myDevices}</Heading>
          <LoadFailure {...status} />
          {isEmpty && !isLoading && !hasFailed && <Hint>{noDevices}</Hint>}
          {isLoading && isEmpty && <ScreenSpinner color={colors.primaryMain} />}
        </View>
      }
      ListFooterComponent={
        <View>
          {mobileDevices.map((device) =>
            device.diagnosticStatus === DiagnosticStatus.PENDING ? (
              <DiagnosticNotPassed key={device.id} device={device} onPress={enrolled.onPressPendingDevice} />
            ) : (
              <MobilePhoneCard key={device.id} device={device} onPress={enrolled.onPressEnrolledDevice} />
            ),
          )}
          <BottomTabMargin />
        </View>
      }
    />
  );
}

const Heading = styled(Heading2Text, { marginLeft: 16, marginBottom: 13, fontWeight: '500', lineHeight: 24 });
const Hint = styled(Heading2Text, { marginHorizontal: 16, lineHeight: 28 });
