/*
 * Loads the stored results of the last assessment, shows them and lets the user repeat a part or
 * ask for an offer. Storage is the source of truth: a repeated run is saved first and then read
 * back through the same load that filled the screen at the start. Both kinds of work go through
 * one useAttempt, whose running value tells them apart and whose alert is drawn beside the
 * summary. An offer needs the upload to have succeeded before it.
 */
import { useCallback, useEffect, useState } from 'react';
import type { ScreenProps } from '@/config/routes';
import type { AssessedDevice } from '@/config/routes/tradeIn';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { FullScreenLoadingSpinner } from '@/ui/loading/FullScreenLoadingSpinner';
import { type ConditionOutcome, editDeviceConditionTests, retakeTests } from '../../runner/conditionRunner';
import {
  analyticValueOfDeviceType,
  TradeInFlowStartedEvent,
  TradeInFlowStepCompletedEvent,
} from '../../tradeInEvents';
import { prepareTests } from '../assessment/prepareTests';
import { getPersistedHardwareTestResults, saveDeviceHardwareTestRun } from '../assessment/storedAssessment';
import { createOffer } from '../offers';
import { useAttempt } from '../parts/useAttempt';
import { TradeInNavigationParams } from '../progress';
import { endTradeIn, openOffer, openStart } from '../stages';
import { AssessmentLost, Presenter } from './DeviceSummaryPresenter';
import { questionsOf, type ResultLists, toResultLists } from './resultLists';
import { uploadAssessment } from './uploadAssessment';

/**
 * The writes run one after another and a rejected one stops the rest, so the name of this screen
 * is stored only after the four values that belong to it.
 */
async function saveProgress(device: AssessedDevice): Promise<void> {
  await TradeInNavigationParams.setDeviceTypeParams(device.deviceType);
  await TradeInNavigationParams.setDeviceIndentityParams(device.deviceIdentityNumber);
  await TradeInNavigationParams.setModelIndentifierParams(device.modelIdentifier);
  await TradeInNavigationParams.setDeviceInformationParams(device.deviceInformation);
  await TradeInNavigationParams.setDefaultBrelvinNavigator('TradeInDeviceSummary');
}

export function DeviceSummaryScreen({ route: { params: device } }: ScreenProps<'DeviceSummaryScreen'>) {
  const { deviceType, deviceIdentityNumber, modelIdentifier, deviceInformation } = device;
  const kind = analyticValueOfDeviceType(deviceType);
  // Either one of two markers or the lists themselves; once both markers have returned early in
  // the render, the lists can be spread into the Presenter.
  const [lists, setLists] = useState<ResultLists | 'loading' | 'lost'>('loading');
  const { attempt, running, alert } = useAttempt<'offer' | 'tests'>();

  const load = useCallback(async () => {
    setLists('loading');
    // A failed read is treated like an empty store, so damaged results lead to the 'lost' view and
    // not to an endless spinner.
    const items = await getPersistedHardwareTestResults().catch(() => []);
    if (items.length === 0) return setLists('lost');
    const loaded = toResultLists(items);
    setLists(loaded);
    // Sent on each successful load, so a retake or an edit reports the step again with its new
    // results.
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Device certification',
        'Diagnostic results',
        kind,
        loaded.passed,
        loaded.failed,
      ),
    );
  }, [kind]);

  useEffect(() => {
    // Progress is only a convenience for a later restart, so a failed write must not keep the
    // results from showing.
    saveProgress(device).catch(ignore);
    void load();
  }, [device, load]);

  const repeat = (retake: string, runAgain: () => Promise<ConditionOutcome>) =>
    attempt('tests', async () => {
      // Leaving early at this point or on 'Cancelled' resolves normally, so no error is told and
      // the earlier results stay as they are.
      if (!(await prepareTests())) return;
      const run = await runAgain();
      if (run === 'Cancelled') return;
      // Saving has to finish before load, which reads the results from storage and would otherwise
      // show the old ones.
      await saveDeviceHardwareTestRun(run);
      await load();
      analytics.trackEvent(TradeInFlowStartedEvent('Device certification', kind, retake));
    });

  // A throw in uploadAssessment skips createOffer, so no offer is asked for on results the service
  // doesn't have.
  async function requestOffer() {
    analytics.trackEvent(TradeInFlowStartedEvent('Offer and completion', kind));
    await uploadAssessment(device);
    const offer = await createOffer(deviceIdentityNumber, modelIdentifier);
    await openOffer({ deviceType, deviceInformation, deviceIdentityNumber, ...offer });
  }

  if (lists === 'loading') return <FullScreenLoadingSpinner />;
  // The stored trade-in is ended before the start opens; if ending it fails, the start isn't
  // opened.
  if (lists === 'lost') return <AssessmentLost onStartAgain={() => endTradeIn().then(openStart)} />;
  return (
    <>
      <Presenter
        {...lists}
        deviceType={deviceType}
        isRequestingOffer={running === 'offer'}
        onViewValue={() => attempt('offer', requestOffer)}
        onRetake={() => repeat('Hardware tests', () => retakeTests(lists.failed.map(({ id }) => id)))}
        onEdit={() => repeat('Questions', () => editDeviceConditionTests(questionsOf(deviceType)))}
      />
      {alert}
    </>
  );
}
