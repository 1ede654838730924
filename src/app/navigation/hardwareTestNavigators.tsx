/*
 * Builds two navigators on the same `TabStack`, each from its own group of diagnostic screens
 * followed by shared ones such as the settings. The start state splits in two: `initialRoute`
 * picks the screen to open on, while `initialParams` goes only to the function that builds the
 * diagnostic group.
 */
import type { NavigationState } from '@/services/navigation/navigationState';
import { SettingsNavigatorScreen } from '@/settings/SettingsNavigatorScreen';
import { DeviceCertificationStack } from '@/TradeInAndDiagnostic/DeviceCertificationStack';
import { ServiceRepairDiagnosticStack } from '@/TradeInAndDiagnostic/ServiceRepairDiagnosticStack';
import { TechSupportNavigatorScreen } from '@/techSupport/TechSupportNavigatorScreen';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { TabStack } from '../tabs/tabStack';

// For the repair and upgrade tenants, one of these stacks is the whole app.

type Start = Omit<NavigationState, 'navigator'>;

/**
 * `??` puts `DeviceIssuesScreen` in place of null as well as undefined, so a start state without a
 * route still opens on a screen.
 */
export const ServiceRepairDiagnosticStackNavigator = ({ initialRoute, initialParams }: Start) => (
  <TabStack
    initialRoute={initialRoute ?? 'DeviceIssuesScreen'}
    groups={[ServiceRepairDiagnosticStack(initialParams), SettingsNavigatorScreen, DevMenuScreen]}
  />
);

export const DeviceCertificationStackNavigator = ({ initialRoute, initialParams }: Start) => (
  <TabStack
    initialRoute={initialRoute ?? 'UpgradeOverviewScreen'}
    groups={[
      DeviceCertificationStack(initialParams),
      SettingsNavigatorScreen,
      TechSupportNavigatorScreen,
      DevMenuScreen,
    ]}
  />
);
