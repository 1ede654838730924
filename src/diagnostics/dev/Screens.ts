import { type ComponentType, createElement } from 'react';
import type { RouteName } from '@/config/routes';
import { isAndroid } from '@/platform/operatingSystem';
import { DeviceCertificationStack } from '@/TradeInAndDiagnostic/DeviceCertificationStack';
import { NameYourDeviceStack } from '@/TradeInAndDiagnostic/NameYourDeviceStack';
import { RepairOptionsStack, ScreenTestResultStack } from '@/TradeInAndDiagnostic/ScreenTestStack';
import type { RouteGroup } from '@/ui/navigation/routeGroup';
import { Alerts } from './Alerts';
import { AlertsConfiguration } from './AlertsConfiguration';
import { AndroidIntents } from './AndroidIntents';
import { DeviceAdminInfo } from './DeviceAdminInfo';
import { DeviceInfo } from './DeviceInfo';
import { IOSDiagnosticMetricsAndEvents } from './IOSDiagnosticMetricsAndEvents';
import { Menu } from './Menu';
import { MockImeiScreen } from './MockImeiScreen';
import { PhoneNumberPrompt } from './PhoneNumberPrompt';
import { QBDeviceId } from './QBDeviceId';
import { QBHardwareTests } from './QBHardwareTests';
import { QBHardwareTestsIndividual } from './QBHardwareTestsIndividual';
import { SdkStatus } from './SdkStatus';

interface DevScreen {
  // biome-ignore lint/suspicious/noExplicitAny: each screen has parameters of its own
  component: ComponentType<any>;
  title?: string;
  /** Where other features open it by another name than its key. */
  route?: RouteName;
}

/** A screen of a user's flow. */
function borrowed(group: RouteGroup, route: RouteName, title?: string): DevScreen {
  const component = group.find(({ name }) => name === route)?.component;
  if (!component) throw new Error(`The route ${route} is not in its group`);
  return { component, route, title };
}

const MenuOfScreens = () => createElement(Menu, { screenKeys: Object.keys(Screens) });

/** The developer screens, in the order of the menu. */
export const Screens: Record<string, DevScreen> = {
  Menu: { component: MenuOfScreens, title: 'Secret Menu' },
  Mock_Imei_Screen: { component: MockImeiScreen, title: 'Mock Imei Screen' },
  Repair_Options: borrowed(RepairOptionsStack, 'RepairOptionsScreen', 'Repair Option Screen'),
  Hardware_Test_Result: borrowed(ScreenTestResultStack, 'HardwareTestResultScreen', 'Hardware Test Result'),
  QBHardwareTests: { component: QBHardwareTests, title: 'QB Hardware Tests' },
  QBDeviceId: { component: QBDeviceId, title: 'QB Device Id' },
  Device_Info: { component: DeviceInfo, title: 'Device Info' },
  SDK_Alert_Trigger: { component: Alerts, title: 'SDK Alerts' },
  SDK_Alert_Config_HIDE: { component: AlertsConfiguration, title: 'Alerts Configuration' },
  SDK_Info_And_Status: { component: SdkStatus, title: 'SDK Info & Status' },
  IOS_Diagnostics: { component: IOSDiagnosticMetricsAndEvents, title: 'iOS Diagnostic Metrics and Events' },
  Device_Admin: { component: DeviceAdminInfo, title: 'Device Admin' },
  Phone_Number_Prompt: { component: PhoneNumberPrompt },
  NameYourDeviceScreen: borrowed(NameYourDeviceStack, 'NameYourDeviceScreen', 'Device Name Screen'),
  QBHardwareTests_Individual: { component: QBHardwareTestsIndividual },
  FindMyIPhoneScreen: borrowed(DeviceCertificationStack(), 'FindMyIPhoneScreen'),
  ...(isAndroid && { Android_Intents: { component: AndroidIntents, title: 'Android Intents' } }),
};
