/*
 * Builds the tools tab from the extras, security, backup, claims and sign-in routes, opening at
 * ExtraScreen. Next to the stack it mounts a renewal component tied to a feature, which is no
 * route and so stays mounted whichever screen of the stack is open.
 */
import { CloudBackupStack } from '@/backup/CloudBackupStack';
import { ClaimsStack } from '@/claims/ClaimsStack';
import { DynamicBundleStack } from '@/DynamicBundle/DynamicBundleStack';
import { ExtrasStack } from '@/extras/ExtrasStack';
import { OnboardingStack } from '@/Registration/OnboardingStack';
import { UserAuthStackScreen } from '@/Registration/UserAuthStackScreen';
import { AntivirusStack } from '@/security/AntivirusStack';
import { WebShieldStack } from '@/security/WebShieldStack';
import { WifiSecurityStack } from '@/security/WifiSecurityStack';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { whileOffered } from '../whileOffered';
import { TabStack } from './tabStack';

export const groups = [
  ExtrasStack,
  AntivirusStack,
  WebShieldStack,
  WifiSecurityStack,
  CloudBackupStack,
  UserAuthStackScreen,
  ClaimsStack,
  OnboardingStack({}),
  DynamicBundleStack,
  DevMenuScreen,
];

/**
 * Created once at module level: a wrapper made during render would be a new component type each
 * time and would remount.
 */
const BackupSignInRenewal = whileOffered(
  'synchronossFeature',
  async () => (await import('@/backup/BackupSignInRenewal')).BackupSignInRenewal,
);

export const ToolsStackNavigator = () => (
  <>
    <BackupSignInRenewal />
    <TabStack initialRoute="ExtraScreen" groups={groups} />
  </>
);
