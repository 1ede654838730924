import { ClaimsStack } from '../../claims/ClaimsStack';
import { HomeClaimStack } from '../../HomeTab/HomeClaimStack';
import { HomeScreenStack } from '../../HomeTab/HomeScreenStack';
import { WebviewStack } from '../../Registration/consent/WebviewStack';
import { OnboardingStack } from '../../Registration/OnboardingStack';
import { notYetBuilt } from '../notYetBuilt';
import { PostRegistrationScreenStack } from './PostRegistrationScreen';
import { TabStack } from './tabStack';

const groups = [
  notYetBuilt('HomeDeviceInventoryRootStack'),
  PostRegistrationScreenStack,
  HomeClaimStack,
  notYetBuilt('HomePolicyStack', 'QBHPlusMobileStack', 'MyDevicesStack', 'HomeDevicesStack'),
  HomeScreenStack,
  notYetBuilt('TechSupportStack'),
  WebviewStack,
  notYetBuilt('WifiScanPromptScreenStack', 'ProtectionStack', 'AlertsStack'),
  ClaimsStack,
  notYetBuilt('DynamicBundleStack', 'ExtrasStack', 'CloudBackupStack'),
  notYetBuilt('AntivirusStack', 'WebShieldStack', 'WifiSecurityStack'),
  OnboardingStack({}),
  notYetBuilt('DevMenuScreen'),
];

export const MyDevicesStackNavigator = () => (
  <TabStack initialRoute="PostRegistrationScreen" groups={groups} />
);
