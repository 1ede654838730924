import { useEffect, useState } from 'react';
import { linkActions } from '@/config/linkPaths';
import type { ScreenProps } from '@/config/routes';
import { DeviceSupportModal } from '@/HomeTab/DeviceSupportModal';
import { useFeatureLoading } from '@/services/features/useFeatureLoading';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { DashboardView } from './DashboardView';
import { useScreenContent } from './useScreenContent';

/** The first thing that a customer of the home product sees. */
export function Dashboard({ route }: Pick<ScreenProps<'Dashboard'>, 'route'>) {
  const navigation = useAppNavigation();
  const [isSupportShown, setSupportShown] = useState(false);
  const content = useScreenContent({ navigation, claimAction: () => setSupportShown(true) });
  const loading = useFeatureLoading();

  // A link that is opened once more brings new parameters.
  const { params } = route;
  useEffect(() => {
    if (params?.action === linkActions.openLiveHelpOverlay) navigation.navigate('TechSupportStackNavigator');
  }, [params, navigation]);

  return (
    <>
      <DashboardView {...content} loading={loading} />
      <DeviceSupportModal visible={isSupportShown} onDismiss={() => setSupportShown(false)} />
    </>
  );
}
