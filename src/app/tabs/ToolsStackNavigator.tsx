import { ClaimsStack } from '../../claims/ClaimsStack';
import { OnboardingStack } from '../../Registration/OnboardingStack';
import { notYetBuilt } from '../notYetBuilt';
import { TabStack } from './tabStack';

const groups = [
  notYetBuilt('ExtrasStack', 'CloudBackupStack', 'AntivirusStack', 'WebShieldStack', 'WifiSecurityStack'),
  ClaimsStack,
  OnboardingStack({}),
  notYetBuilt('DynamicBundleStack', 'DevMenuScreen'),
];

export const ToolsStackNavigator = () => <TabStack initialRoute="ExtraScreen" groups={groups} />;
