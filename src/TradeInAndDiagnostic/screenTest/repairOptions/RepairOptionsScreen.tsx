/*
 * Connects the repair options to navigation, with Done leading to the dashboard.
 */
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { openDashboard } from '../openDashboard';
import { RepairOptionsView } from './RepairOptionsView';

export function RepairOptionsScreen() {
  const navigation = useAppNavigation();
  function done(): void {
    // Empties the current stack first, so this screen isn't left open behind the dashboard.
    navigation.popToTop();
    openDashboard(navigation);
  }
  return <RepairOptionsView onDone={done} />;
}
