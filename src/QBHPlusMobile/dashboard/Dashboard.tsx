import type { ScreenProps } from '@/config/routes';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { useLiveHelpLink } from '@/techSupport/useLiveHelpLink';
import { DashboardPresenter } from './DashboardPresenter';

/** The first thing that a customer of the home product sees. */
export function Dashboard({ route }: Pick<ScreenProps<'Dashboard'>, 'route'>) {
  const navigation = useAppNavigation();
  const fabRef = useLiveHelpLink(route.params);
  return <DashboardPresenter navigation={navigation} fabRef={fabRef} />;
}
