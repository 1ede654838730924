import { CloudBackupStack } from '@/backup/CloudBackupStack';
import { ClaimsStack } from '@/claims/ClaimsStack';
import { TechSupportStack } from '@/content/TechSupportStack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { AlertsStack } from '@/diagnostics/AlertsStack';
import { DevMenuScreen } from '@/diagnostics/DevMenuScreen';
import { ExtrasStack } from '@/extras/ExtrasStack';
import { HomeDeviceInventoryRootStack } from '@/HomeDeviceInventory/HomeDeviceInventoryRootStack';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { HomeScreenStack } from '@/HomeTab/HomeScreenStack';
import { HomeDevicesStack, MyDevicesStack, WifiScanPromptScreenStack } from '@/homeDevices/HomeDevicesStack';
import { ProtectionStack } from '@/protection/ProtectionStack';
import { HomePolicyStack } from '@/QBHPlusMobile/HomePolicyStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { OnboardingStack } from '@/Registration/OnboardingStack';
import { AntivirusStack } from '@/security/AntivirusStack';
import { WebShieldStack } from '@/security/WebShieldStack';
import { WifiSecurityStack } from '@/security/WifiSecurityStack';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { PostRegistrationScreenStack } from './PostRegistrationScreen';
import { TabStack } from './tabStack';

export const groups = [
  HomeDeviceInventoryRootStack,
  PostRegistrationScreenStack,
  HomeClaimStack,
  HomePolicyStack,
  QBHPlusMobileStack,
  MyDevicesStack,
  HomeDevicesStack,
  HomeScreenStack,
  TechSupportStack,
  WebviewStack,
  WifiScanPromptScreenStack,
  AlertsStack,
  ProtectionStack,
  ClaimsStack,
  DynamicBundleStack,
  ExtrasStack,
  CloudBackupStack,
  AntivirusStack,
  WebShieldStack,
  WifiSecurityStack,
  OnboardingStack({}),
  DevMenuScreen,
];

export const MyDevicesStackNavigator = () => (
  <TabStack initialRoute="PostRegistrationScreen" groups={groups} />
);
