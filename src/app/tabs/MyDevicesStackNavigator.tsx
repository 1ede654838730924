/*
 * Joins the shared device routes with those for inventory, extras, backup, sign-in, security and
 * onboarding into one tab stack. The exported list feeds both the navigator and the lookups in
 * hasScreen and the tab set, so a route added to it becomes known to them as well.
 */
import { CloudBackupStack } from '@/backup/CloudBackupStack';
import { ExtrasStack } from '@/extras/ExtrasStack';
import { HomeDeviceInventoryRootStack } from '@/HomeDeviceInventory/HomeDeviceInventoryRootStack';
import { OnboardingStack } from '@/Registration/OnboardingStack';
import { UserAuthStackScreen } from '@/Registration/UserAuthStackScreen';
import { AntivirusStack } from '@/security/AntivirusStack';
import { WebShieldStack } from '@/security/WebShieldStack';
import { WifiSecurityStack } from '@/security/WifiSecurityStack';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { deviceGroups } from './deviceGroups';
import { TabStack } from './tabStack';

export const groups = [
  ...deviceGroups,
  HomeDeviceInventoryRootStack,
  ExtrasStack,
  CloudBackupStack,
  UserAuthStackScreen,
  AntivirusStack,
  WebShieldStack,
  WifiSecurityStack,
  OnboardingStack({}),
  DevMenuScreen,
];

/**
 * The initial route has to be in groups; it comes in through deviceGroups.
 */
export const MyDevicesStackNavigator = () => (
  <TabStack initialRoute="PostRegistrationScreen" groups={groups} />
);
