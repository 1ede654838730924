/*
 * Starts the hardware tests and leads to their result. A run clears old results, starts the SDK,
 * opens a placeholder screen, runs the tests and then moves on or comes back. Where hardware tests
 * aren't available, a notice with the store card takes its place.
 */
import { isHardwareTestsAvailable } from '@/platform/hardwareTests/available';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { startSdk } from '../../hardwareTests';
import { NoTests } from '../../parts/NoTests';
import { runYeltoNextTests, TestRunStatus } from '../../runner/groupRunner';
import { removePersistedTestResults } from '../../runner/testRunStorage';
import { LocationCardComponent } from '../outcome/LocationCardComponent';
import { getRequiredHardwareTests } from '../requiredTests';
import { UpgradeOverviewPresenter } from './UpgradeOverviewPresenter';

export function UpgradeOverviewScreen() {
  const navigation = useAppNavigation();
  const comeBack = () => navigation.navigate('UpgradeOverviewScreen');
  const [startUpgrade] = useBusyAction(async () => {
    // Without this, results of an earlier run could show up among the new ones.
    await removePersistedTestResults();
    // Started here, the SDK keeps nobody waiting on the blank screen behind its tests.
    if (!(await startSdk())) return;
    // Opened after the SDK has started, so a refused start leaves the overview in place. From here
    // on, each ending has to navigate away from the placeholder.
    navigation.navigate('NavigationPlaceholderScreen');
    const status = await runYeltoNextTests(getRequiredHardwareTests());
    if (status === TestRunStatus.COMPLETED) navigation.navigate('ResultScreen');
    else comeBack();
  }, comeBack);
  // This check stands below the hooks because React needs them called in the same order on every
  // render.
  if (!isHardwareTestsAvailable()) {
    return (
      <NoTests showFAB>
        <LocationCardComponent />
      </NoTests>
    );
  }
  return <UpgradeOverviewPresenter onStartPressed={startUpgrade} />;
}
