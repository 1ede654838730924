import { useEffect, useState } from 'react';
import { isAndroid } from '@/platform/operatingSystem';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { useHardwareBackPress } from '@/ui/navigation/useHardwareBackPress';
import { useNoBrowserBack } from '@/ui/navigation/useNoBrowserBack';
import { runYeltoNextTests, TestRunStatus } from '../../groupRunner';
import { getOrderedHardwareTestNames, getRequiredHardwareTests } from '../requiredTests';
import { ResultPresenter } from './ResultPresenter';
import { type CertificationResults, readResults } from './readResults';

export function ResultScreen() {
  const navigation = useAppNavigation();
  const [results, setResults] = useState<CertificationResults>();
  useEffect(() => void readResults().then(setResults), []);

  const exit = () => navigation.navigate('UpgradeOverviewScreen');
  useHardwareBackPress({ onHardwareBackPress: exit });
  useNoBrowserBack();

  const [retake] = useBusyAction(async () => {
    const failed = getOrderedHardwareTestNames(results?.failedTestList ?? []);
    const status = await runYeltoNextTests(failed.length > 0 ? failed : getRequiredHardwareTests());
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
