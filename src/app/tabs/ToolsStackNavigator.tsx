import { ClaimsStack } from '@/claims/ClaimsStack';
import { OnboardingStack } from '@/Registration/OnboardingStack';
import { UserAuthStackScreen } from '@/settings/SettingsStack';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import { TabStack } from './tabStack';

export const groups = [
  notYetBuilt('ExtrasStack', 'CloudBackupStack', 'AntivirusStack', 'WebShieldStack', 'WifiSecurityStack'),
  UserAuthStackScreen,
  ClaimsStack,
  OnboardingStack({}),
  notYetBuilt('DynamicBundleStack', 'DevMenuScreen'),
];

export const ToolsStackNavigator = () => <TabStack initialRoute="ExtraScreen" groups={groups} />;
