/*
 * Shows the outcome of a screen test and lets the user act on it. The results come in as route
 * parameters, are recorded in the history, and the number of earlier failures that comes back
 * decides the layout. The layout's outcome then picks what the buttons do: go on to registration,
 * retake, or see repair options.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import { useAppDispatch } from '@/services/appStore';
import { useBusyAction } from '@/services/helpers/useBusyAction';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { showGeneralAlert } from '@/ui/alerts/showGeneralAlert';
import { HeaderCloseButton } from '../parts/HeaderCloseButton';
import { determineScreen } from './determineScreen';
import { HardwareTestResultView } from './HardwareTestResultView';
import { openDashboard } from './openDashboard';
import { runHardwareTests } from './runHardwareTests';
import { handleScreenTestResult } from './screenTestResults';

export function HardwareTestResultScreen({
  navigation: stack,
  route,
}: ScreenProps<'HardwareTestResultScreen'>) {
  const { results } = route.params;
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();

  useLayoutEffect(() => {
    // Closing goes back in the parent navigator, so it leaves the whole stack and not just this
    // screen.
    stack.setOptions({
      headerLeft: () => <HeaderCloseButton onPress={() => stack.getParent()?.goBack()} />,
    });
  }, [stack]);

  // Zero until the history has answered, so a failure is first laid out with the full number of
  // retakes.
  const [earlierFailures, setEarlierFailures] = useState(0);
  useEffect(
    function setResultsIfAvailable() {
      void handleScreenTestResult(results).then(setEarlierFailures);
    },
    [results],
  );

  const layout = determineScreen(results, earlierFailures);
  // Only the tests in the layout's list run again, so a test that passed is not repeated.
  const [retake] = useBusyAction(
    () => runHardwareTests({ navigation, test: layout.test, dispatch }),
    showGeneralAlert,
  );
  const openRepairOptions = () => navigation.navigate('RepairOptionsScreen');
  // Repair options are the second choice while retakes are left and the first once they are used
  // up.
  const actions = {
    success: { onPrimary: () => navigation.navigate('DeviceImeiScreen') },
    failure: { onPrimary: retake, onSecondary: openRepairOptions },
    outOfRetakes: { onPrimary: openRepairOptions, onSecondary: () => openDashboard(navigation) },
  };
  return <HardwareTestResultView {...layout} {...actions[layout.outcome]} />;
}
