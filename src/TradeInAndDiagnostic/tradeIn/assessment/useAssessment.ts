/*
 * Runs an assessment from the button press to the summary: track the start, clear old results,
 * prepare and run the tests for the kind of device, save the run, open the summary. Leaving during
 * the preparation or cancelling the run ends it quietly before anything is saved.
 */
import { useEffect } from 'react';
import { DeviceType } from '@/config/deviceKinds';
import type { AssessedDevice } from '@/config/routes/tradeIn';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { runSmartWatchTests, runTabletAndPhoneTests } from '../../runner/conditionRunner';
import { analyticValueOfDeviceType, TradeInFlowStartedEvent } from '../../tradeInEvents';
import { useAttempt } from '../parts/useAttempt';
import { openSummary } from '../stages';
import { prepareTests } from './prepareTests';
import { removePersistedTestResults, saveDeviceHardwareTestRun } from './storedAssessment';

async function assess(device: AssessedDevice): Promise<void> {
  analytics.trackEvent(
    TradeInFlowStartedEvent('Device certification', analyticValueOfDeviceType(device.deviceType)),
  );
  // Must come before the new run is saved, or that run would be merged into the previous
  // assessment as a retake.
  await removePersistedTestResults();
  if (!(await prepareTests())) return;
  const run = await (device.deviceType === DeviceType.Watch
    ? runSmartWatchTests()
    : runTabletAndPhoneTests());
  if (run === 'Cancelled') return;
  await saveDeviceHardwareTestRun(run);
  await openSummary(device);
}

/** Gets the tests ready while the user reads. `start` runs a new assessment and goes on to its summary. */
export function useAssessment(device: AssessedDevice) {
  const { attempt, running, alert } = useAttempt();
  useEffect(() => {
    // A failure here can be ignored, because assess prepares the tests again and its failure goes
    // to the attempt.
    prepareTests().catch(ignore);
  }, []);
  return {
    start: () => attempt('assess', () => assess(device)),
    isRunning: running !== undefined,
    alert,
  };
}
