import { ClaimsStack } from '@/claims/ClaimsStack';
import { AlertsStack } from '@/diagnostics/AlertsStack';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { HomeScreenStack } from '@/HomeTab/HomeScreenStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import { WebviewStack } from '@/ui/web/WebviewStack';
import { PostRegistrationScreenStack } from './PostRegistrationScreen';
import { TabStack } from './tabStack';

export const groups = [
  HomeClaimStack,
  QBHPlusMobileStack,
  notYetBuilt('HomePolicyStack', 'QBHPlusMobileStack', 'MyDevicesStack', 'HomeDevicesStack'),
  HomeScreenStack,
  notYetBuilt('TechSupportStack'),
  WebviewStack,
  notYetBuilt('WifiScanPromptScreenStack', 'ProtectionStack', 'AlertsStack'),
  AlertsStack,
  ClaimsStack,
  PasswordResetStack,
  notYetBuilt('DynamicBundleStack'),
  PostRegistrationScreenStack,
  notYetBuilt('DevMenuScreen'),
  ElectronicConsentStack,
];

export const DeviceStackNavigator = () => <TabStack initialRoute="PostRegistrationScreen" groups={groups} />;
