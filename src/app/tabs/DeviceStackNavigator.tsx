import { ClaimsStack } from '@/claims/ClaimsStack';
import { TechSupportStack } from '@/content/TechSupportStack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { AlertsStack } from '@/diagnostics/AlertsStack';
import { DevMenuScreen } from '@/diagnostics/DevMenuScreen';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { HomeScreenStack } from '@/HomeTab/HomeScreenStack';
import { HomeDevicesStack, MyDevicesStack, WifiScanPromptScreenStack } from '@/homeDevices/HomeDevicesStack';
import { ProtectionStack } from '@/protection/ProtectionStack';
import { HomePolicyStack } from '@/QBHPlusMobile/HomePolicyStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { PostRegistrationScreenStack } from './PostRegistrationScreen';
import { TabStack } from './tabStack';

export const groups = [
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
  PasswordResetStack,
  DynamicBundleStack,
  PostRegistrationScreenStack,
  DevMenuScreen,
  ElectronicConsentStack,
];

export const DeviceStackNavigator = () => <TabStack initialRoute="PostRegistrationScreen" groups={groups} />;
