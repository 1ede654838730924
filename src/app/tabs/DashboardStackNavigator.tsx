/*
 * Builds the stack of screens behind a dashboard tab. Both exported variants hold the same groups
 * of screens and differ only in the route that they open first.
 */
import { ClaimsStack } from '@/claims/ClaimsStack';
import type { RouteName } from '@/config/routes';
import { DashboardStack } from '@/dashboard/DashboardStack';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { QBHPortalStack } from '@/HomeTab/QBHPortalStack';
import { ProtectionStack } from '@/protection/ProtectionStack';
import { HomePolicyStack } from '@/QBHPlusMobile/HomePolicyStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { SundrelTabBarStack } from '@/Sundrel/SundrelTabBarStack';
import { DevMenuScreen } from '../dev/DevMenuScreen';
import { TabStack } from './tabStack';

/**
 * Kept outside the component, so every render hands over the same array.
 */
export const groups = [
  HomeClaimStack,
  QBHPortalStack,
  DashboardStack,
  ProtectionStack,
  ClaimsStack,
  HomePolicyStack,
  QBHPlusMobileStack,
  PasswordResetStack,
  SundrelTabBarStack,
  DevMenuScreen,
  ElectronicConsentStack,
];

export function DashboardStackNavigator({ initialRoute }: { initialRoute: RouteName }) {
  return <TabStack initialRoute={initialRoute} groups={groups} />;
}

/**
 * The two routes have similar names but are different screens: "DashboardScreen" here, "Dashboard"
 * below. Swapping them would open the wrong one.
 */
export const QBDashboardStackNavigator = () => <DashboardStackNavigator initialRoute="DashboardScreen" />;
export const HomeDashboardStackNavigator = () => <DashboardStackNavigator initialRoute="Dashboard" />;
