import { ClaimsStack } from '@/claims/ClaimsStack';
import { AlertsStack } from '@/diagnostics/AlertsStack';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { HomeScreenStack } from '@/HomeTab/HomeScreenStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { OnboardingStack } from '@/Registration/OnboardingStack';
import { UserAuthStackScreen } from '@/settings/SettingsStack';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { PostRegistrationScreenStack } from './PostRegistrationScreen';
import { TabStack } from './tabStack';

export const groups = [
  notYetBuilt('HomeDeviceInventoryRootStack'),
  PostRegistrationScreenStack,
  HomeClaimStack,
  QBHPlusMobileStack,
  notYetBuilt('HomePolicyStack', 'QBHPlusMobileStack', 'MyDevicesStack', 'HomeDevicesStack'),
  HomeScreenStack,
  notYetBuilt('TechSupportStack'),
  WebviewStack,
  notYetBuilt('WifiScanPromptScreenStack', 'ProtectionStack', 'AlertsStack'),
  AlertsStack,
  ClaimsStack,
  notYetBuilt('DynamicBundleStack', 'ExtrasStack', 'CloudBackupStack'),
  UserAuthStackScreen,
  notYetBuilt('AntivirusStack', 'WebShieldStack', 'WifiSecurityStack'),
  OnboardingStack({}),
  notYetBuilt('DevMenuScreen'),
];

export const MyDevicesStackNavigator = () => (
  <TabStack initialRoute="PostRegistrationScreen" groups={groups} />
);
