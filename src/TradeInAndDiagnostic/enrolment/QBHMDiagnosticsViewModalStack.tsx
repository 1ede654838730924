/*
 * Holds the device enrolment in one native stack, from introduction and IMEI entry through make
 * and model, naming and diagnostics to invitations and coverage. The route table is fixed at
 * module level, and the component turns it into screens through routeScreens, inside a PortalHost
 * and an AccessibleView. The saved IMEI outlives the single screens, which can share it through
 * the store until the stack unmounts.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { localize } from '@/localization/localize';
import { isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { clearImei } from '@/services/imeiStore';
import { AccessibleView } from '@/ui/accessibility/AccessibleView';
import { noHeader } from '@/ui/header/noHeader';
import { lazyScreen } from '@/ui/navigation/lazyScreen';
import { type RouteGroup, routeScreens } from '@/ui/navigation/routeGroup';
import { PortalHost } from '@/ui/portal/Portal';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { NameYourDeviceStack } from '../NameYourDeviceStack';
import { ScreenTestResultStack } from '../ScreenTestStack';
import { MakeAndModelSelectionScreen } from '../tradeIn/makeAndModel/MakeAndModelSelectionScreen';
import { CoverageDescriptionScreen } from './coverage/CoverageDescriptionScreen';
import { DeviceImeiScreen } from './identity/DeviceImeiScreen';
import { ImeiInputScreen } from './identity/ImeiInputScreen';
import { ImeiSelectionScreen } from './identity/ImeiSelectionScreen';
import { DeviceDiagnosticsModalScreen } from './introduction/DeviceDiagnosticsModalScreen';
import { ProteczUvozavDeviceModalScreen } from './introduction/ProteczUvozavDeviceModalScreen';
import { InviteSentScreen } from './invite/InviteSentScreen';
import { AddAnotherDeviceScreen, SmartPhoneWebOrSDKScreen } from './invite/questions';
import { UserNotOnDeviceScreen } from './invite/UserNotOnDeviceScreen';
import { AddMoreDevicesScreen } from './moreDevices/AddMoreDevicesScreen';
import { DeviceSelectionScreen } from './moreDevices/DeviceSelectionScreen';
import { RegistrationCompleteScreen } from './moreDevices/RegistrationCompleteScreen';
import { LaunchSmartwatchDiagnosticsScreen } from './watch/LaunchSmartwatchDiagnosticsScreen';
import { SmartwatchConditionScreen } from './watch/SmartwatchConditionScreen';
import { SmartwatchDamagedScreen } from './watch/SmartwatchDamagedScreen';

/**
 * Created once at module level. A navigator made during render would be a new component type each
 * time, and React would throw away its screens and their state.
 */
const Stack = createNativeStackNavigator();

/**
 * The names are what navigate calls refer to, and must be unique in the navigator, also against
 * the two spread groups. The first entry is the one React Navigation shows when the opener names
 * no screen. An entry's own options win over the navigator's screenOptions:
 * RegistrationCompleteScreen slides up from the bottom, while an entry without options comes in
 * from the right. The localized title is worked out once, when the module loads.
 */
const routes: RouteGroup = [
  { name: 'ProteczUvozavDeviceModalScreen', component: ProteczUvozavDeviceModalScreen },
  { name: 'DeviceDiagnosticsModalScreen', component: DeviceDiagnosticsModalScreen },
  { name: 'ImeiSelectionScreen', component: ImeiSelectionScreen },
  { name: 'ImeiInputScreen', component: ImeiInputScreen },
  {
    name: 'WebDiagnosticsQRCodeScreen',
    component: lazyScreen(() => import('./qrCode/WebDiagnosticsQRCodeScreen'), 'WebDiagnosticsQRCodeScreen'),
  },
  {
    name: 'RegistrationCompleteScreen',
    component: RegistrationCompleteScreen,
    options: { animation: 'slide_from_bottom' },
  },
  { name: 'AddMoreDevicesScreen', component: AddMoreDevicesScreen },
  { name: 'DeviceSelectionScreen', component: DeviceSelectionScreen },
  { name: 'MakeAndModelSelectionScreen', component: MakeAndModelSelectionScreen },
  {
    name: 'DeviceImeiScreen',
    component: DeviceImeiScreen,
    options: { title: localize('TITLE')('Device Registration'), headerRight: () => null },
  },
  ...NameYourDeviceStack,
  ...ScreenTestResultStack,
  { name: 'LaunchSmartwatchDiagnosticsScreen', component: LaunchSmartwatchDiagnosticsScreen },
  { name: 'SmartwatchConditionScreen', component: SmartwatchConditionScreen },
  { name: 'SmartwatchDamagedScreen', component: SmartwatchDamagedScreen },
  { name: 'CoverageDescriptionScreen', component: CoverageDescriptionScreen },
  { name: 'SmartPhoneWebOrSDKScreen', component: SmartPhoneWebOrSDKScreen },
  { name: 'AddAnotherDeviceScreen', component: AddAnotherDeviceScreen },
  { name: 'UserNotOnDeviceScreen', component: UserNotOnDeviceScreen },
  { name: 'InviteSentScreen', component: InviteSentScreen },
];

/**
 * The effect has an empty dependency list and returns nothing but a cleanup, so the IMEI is
 * cleared on unmount and not on moves between the inner screens; a failed clear is swallowed. The
 * content style is built anew on each render and so follows the theme and the insets. With a top
 * inset of 24, screens get a paddingTop of 24 on Android and 0 on iOS.
 */
export function QBHMDiagnosticsViewModalStack() {
  const { backgroundColor } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  // A tablet's number must not be offered as this phone's the next time.
  useEffect(() => () => void clearImei().catch(ignore), []);
  // An iPhone's modal begins below the status bar.
  const contentStyle = { backgroundColor, paddingTop: isIOS ? 0 : top };
  // It also lies above the app's own host, where dialogs would open unseen.
  return (
    <PortalHost>
      <AccessibleView style={{ flex: 1 }}>
        <Stack.Navigator screenOptions={{ ...noHeader, animation: 'slide_from_right', contentStyle }}>
          {routeScreens(Stack, routes)}
        </Stack.Navigator>
      </AccessibleView>
    </PortalHost>
  );
}
