/*
 * Collects the developer screens in one record, from which the navigator makes its routes and the
 * menu its buttons. Some components are written for developers, others are taken out of the route
 * groups of the user's flows. Those lookups run while the module loads, so a route that is missing
 * from its group fails at the import and not at a press.
 */
import { createElement } from 'react';
import type { RouteName } from '@/config/routes';
import { healthScreens } from '@/diagnostics/developerScreens';
import { isAndroid } from '@/platform/operatingSystem';
import { DeviceCertificationStack } from '@/TradeInAndDiagnostic/DeviceCertificationStack';
import { singleTestsScreen, testGroupsScreen } from '@/TradeInAndDiagnostic/developerScreens';
import { NameYourDeviceStack } from '@/TradeInAndDiagnostic/NameYourDeviceStack';
import { RepairOptionsStack, ScreenTestResultStack } from '@/TradeInAndDiagnostic/ScreenTestStack';
import type { DevScreen } from '@/ui/dev/devScreen';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { AndroidIntents } from './AndroidIntents';
import { DeviceAdminInfo } from './DeviceAdminInfo';
import { Menu } from './Menu';
import { MockImeiScreen } from './MockImeiScreen';
import { PhoneNumberPrompt } from './PhoneNumberPrompt';

/** A screen of a user's flow. */
function borrowed(group: RouteGroup, route: RouteName, title?: string): DevScreen {
  // A name that isn't in the group and a route without a component both end in the error below.
  const component = group.find(({ name }) => name === route)?.component;
  if (!component) throw new Error(`The route ${route} is not in its group`);
  // The route keeps the name that it has in its flow: `Repair_Options` is registered as
  // `RepairOptionsScreen`.
  return { component, route, title };
}

/**
 * Reads the keys at render, when the record is complete. The record holds this component itself,
 * so reading them while it is being built would throw.
 */
const MenuOfScreens = () => createElement(Menu, { screenKeys: Object.keys(Screens) });

/** The developer screens, in the order of the menu. */
export const Screens: Record<string, DevScreen> = {
  Menu: { component: MenuOfScreens, title: 'Secret Menu' },
  Mock_Imei_Screen: { component: MockImeiScreen, title: 'Mock Imei Screen' },
  Repair_Options: borrowed(RepairOptionsStack, 'RepairOptionsScreen', 'Repair Option Screen'),
  Hardware_Test_Result: borrowed(ScreenTestResultStack, 'HardwareTestResultScreen', 'Hardware Test Result'),
  QBHardwareTests: testGroupsScreen,
  ...healthScreens,
  Device_Admin: { component: DeviceAdminInfo, title: 'Device Admin' },
  Phone_Number_Prompt: { component: PhoneNumberPrompt },
  NameYourDeviceScreen: borrowed(NameYourDeviceStack, 'NameYourDeviceScreen', 'Device Name Screen'),
  QBHardwareTests_Individual: singleTestsScreen,
  FindMyIPhoneScreen: borrowed(DeviceCertificationStack(), 'FindMyIPhoneScreen'),
  ...(isAndroid && { Android_Intents: { component: AndroidIntents, title: 'Android Intents' } }),
};
