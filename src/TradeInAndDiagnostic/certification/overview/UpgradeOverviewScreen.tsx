import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { runYeltoNextTests, TestRunStatus } from '../../runner/groupRunner';
import { removePersistedTestResults } from '../../runner/testRunStorage';
import { getRequiredHardwareTests } from '../requiredTests';
import { UpgradeOverviewPresenter } from './UpgradeOverviewPresenter';

export function UpgradeOverviewScreen() {
  const navigation = useAppNavigation();
  const comeBack = () => navigation.navigate('UpgradeOverviewScreen');
  const [startUpgrade] = useBusyAction(async () => {
    if (!isHardwareTestsAvailable()) return showGeneralAlert();
    await removePersistedTestResults();
    navigation.navigate('NavigationPlaceholderScreen');
    const status = await runYeltoNextTests(getRequiredHardwareTests());
    if (status === TestRunStatus.COMPLETED) navigation.navigate('ResultScreen');
    else comeBack();
  }, comeBack);
  return <UpgradeOverviewPresenter onStartPressed={startUpgrade} />;
}
