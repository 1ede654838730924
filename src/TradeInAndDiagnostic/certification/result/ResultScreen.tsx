/*
 * Loads the stored test results, shows them and handles what the user does next. Until they are
 * read a spinner stands in. A retake runs the tests again and replaces the results in place, while
 * Exit, hardware back and an unfinished retake lead to the overview.
 */
import { isAndroid } from '@/platform/operatingSystem';
import { useAnswer } from '@/services/helpers/useAnswer';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { useHardwareBackPress } from '@/ui/navigation/useHardwareBackPress';
import { runYeltoNextTests, TestRunStatus } from '../../runner/groupRunner';
import { getOrderedHardwareTestNames, getRequiredHardwareTests } from '../requiredTests';
import { ResultPresenter } from './ResultPresenter';
import { readResults } from './readResults';

export function ResultScreen() {
  const navigation = useAppNavigation();
  const [results, setResults] = useAnswer(readResults, undefined);

  const exit = () => navigation.navigate('UpgradeOverviewScreen');
  useHardwareBackPress({ onHardwareBackPress: exit });

  const [retake] = useBusyAction(async () => {
    // Keeps the screen tests in running order: touch screen before screen crack in the list still
    // runs as crack, then touch. If nothing is left, as when the results couldn't be read, the
    // full required set runs.
    const failed = getOrderedHardwareTestNames(results?.failedTestList ?? []);
    const status = await runYeltoNextTests(failed.length > 0 ? failed : getRequiredHardwareTests());
    // The run answers with a status alone, so the new lists have to be read from storage.
    if (status === TestRunStatus.COMPLETED) setResults(await readResults());
    else exit();
  }, exit);

  if (!results) return <FullScreenLoadingSpinner />;
  return (
    <ResultPresenter
      {...results}
      onContinuePressed={() =>
        navigation.navigate(isAndroid ? 'CongratulationsScreen' : 'ImeiCollectionScreen')
      }
      onRetakeButtonPressed={retake}
      onExitPressed={exit}
    />
  );
}
