/*
 * Provides the dashboard with navigation and the live help link made from the route's parameters.
 * Everything is drawn inside a Together that fills the screen; the presenter below it takes its
 * useHold from the same module.
 */
import { StyleSheet } from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useLiveHelpLink } from '@/techSupport/useLiveHelpLink';
import { Together } from '@/ui/loading/Together';
import { DashboardPresenter } from './DashboardPresenter';

/** The first thing that a customer of the home product sees. */
export function Dashboard({ route }: Pick<ScreenProps<'Dashboard'>, 'route'>) {
  const navigation = useAppNavigation();
  const fabRef = useLiveHelpLink(route.params);
  return (
    <Together style={styles.screen}>
      <DashboardPresenter navigation={navigation} fabRef={fabRef} />
    </Together>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
