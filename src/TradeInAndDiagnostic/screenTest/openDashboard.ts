import type { AppNavigation } from '@/services/navigation/useAppNavigation';

/** By its tab: the devices' tab has this route too, and would lay a second dashboard over its screens. */
export const openDashboard = (navigation: AppNavigation): void =>
  navigation.navigate('DashboardStackNavigator', { screen: 'Dashboard' });
