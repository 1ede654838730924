/*
 * Holds the state and actions behind the final offer. When the screen opens, the offer is written
 * to TradeInNavigationParams. From there the user goes on to Find My on iOS or to the reset screen
 * elsewhere, declines after confirming, or recycles through `attempt`, which takes a name and an
 * async task.
 */
import { useEffect, useState } from 'react';
import type { RouteParams, ScreenProps } from '@/config/routes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { isIOS } from '@/platform/operatingSystem';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  analyticValueOfDeviceType,
  ExternalUrlOpenedEvent,
  TradeInFlowStepCompletedEvent,
} from '../../tradeInEvents';
import { DeclineOfferRequestedEvent } from '../decline/declineEvents';
import { openPage } from '../parts/openPage';
import { useAttempt } from '../parts/useAttempt';
import { TradeInNavigationParams } from '../progress';
import { endTradeIn, openStart } from '../stages';
import { Presenter } from './FinalTradeInValuePresenter';

/**
 * Writes one value after the other, the navigator last, so 'TradeInOffer' is set once the three
 * offer values are stored. If one write rejects, the later ones don't run.
 */
async function saveProgress(offer: RouteParams['FinalTradeInValueScreen']): Promise<void> {
  await TradeInNavigationParams.setDayToReturnParams(offer.dayToReturn);
  await TradeInNavigationParams.setOfferNumberParams(offer.offerNumber);
  await TradeInNavigationParams.setOfferTradeInValueParams(offer.offerTradeInValue);
  await TradeInNavigationParams.setDefaultBrelvinNavigator('TradeInOffer');
}

/**
 * Each step waits for the one before it: the trade-in is ended before the page opens, and if
 * ending it fails, neither the page nor the start is opened.
 */
async function recycle(): Promise<void> {
  const { recycleDeviceUrl = '' } = whiteLabelConfiguration;
  analytics.trackEvent(ExternalUrlOpenedEvent(recycleDeviceUrl));
  await endTradeIn();
  await openPage(recycleDeviceUrl);
  await openStart();
}

export function FinalTradeInValueScreen({
  route: { params: offer },
}: ScreenProps<'FinalTradeInValueScreen'>) {
  const { deviceType, offerNumber, dayToReturn } = offer;
  const navigation = useAppNavigation();
  const [isConfirming, setConfirming] = useState(false);
  const { attempt } = useAttempt();

  useEffect(() => {
    // A failed save is ignored, so the offer can still be answered.
    saveProgress(offer).catch(ignore);
  }, [offer]);

  const proceed = () => {
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Trade-in unavailable',
        'Find my or reset',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    navigation.navigate(isIOS ? 'TurnOffFindMyiOSDeviceScreen' : 'ResetDeviceScreen', {
      deviceType,
      offerNumber,
      dayToReturn,
    });
  };

  // Both answers are tracked and close the dialog; 'No' then leaves the user on the offer.
  const answerDecline = (isDeclined: boolean) => {
    analytics.trackEvent(DeclineOfferRequestedEvent(isDeclined ? 'Declined' : 'Cancelled'));
    setConfirming(false);
    if (isDeclined) navigation.navigate('DeclineOfferScreen', { offerNumber });
  };

  return (
    <Presenter
      {...offer}
      isConfirming={isConfirming}
      setConfirming={setConfirming}
      onProceed={proceed}
      onDeclineAnswered={answerDecline}
      onRecycle={() => attempt('recycle', recycle)}
    />
  );
}
