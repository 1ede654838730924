import { ClaimsStack } from '@/claims/ClaimsStack';
import type { RouteName } from '@/config/routes';
import { DashboardStack } from '@/dashboard/DashboardStack';
import { HomeClaimStack } from '@/HomeTab/HomeClaimStack';
import { QBHPortalStack } from '@/HomeTab/QBHPortalStack';
import { QBHPlusMobileStack } from '@/QBHPlusMobile/QBHPlusMobileStack';
import { ElectronicConsentStack } from '@/Registration/ElectronicConsentStack';
import { PasswordResetStack } from '@/Registration/PasswordResetStack';
import { notYetBuilt } from '@/ui/navigation/notYetBuilt';
import { TabStack } from './tabStack';

export const groups = [
  HomeClaimStack,
  QBHPortalStack,
  DashboardStack,
  notYetBuilt('ProtectionStack'),
  ClaimsStack,
  QBHPlusMobileStack,
  notYetBuilt('QBHPlusMobileStack'),
  PasswordResetStack,
  notYetBuilt('HomePolicyStack', 'SundrelTabBarStack', 'DevMenuScreen'),
  ElectronicConsentStack,
];

export function DashboardStackNavigator({ initialRoute }: { initialRoute: RouteName }) {
  return <TabStack initialRoute={initialRoute} groups={groups} />;
}

export const QBDashboardStackNavigator = () => <DashboardStackNavigator initialRoute="DashboardScreen" />;
export const HomeDashboardStackNavigator = () => <DashboardStackNavigator initialRoute="Dashboard" />;
