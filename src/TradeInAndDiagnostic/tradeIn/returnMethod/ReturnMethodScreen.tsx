/*
 * Connects the choice of a return method to the offer in the route. It turns the days to return
 * into a date, opens the store locator, and accepts the offer through useAttempt, which supplies
 * both the loading state and the alert for a failure. An accepted offer leads to the completion
 * screen.
 */
import { addDays } from 'date-fns/addDays';
import type { DropOffStores } from '@/config/deviceKinds';
import type { ScreenProps } from '@/config/routes';
import { analytics } from '@/services/analytics/analytics';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import {
  analyticValueOfDeviceType,
  ExternalUrlOpenedEvent,
  TradeInFlowStepCompletedEvent,
} from '../../tradeInEvents';
import { invokeAcceptOffer } from '../offers';
import { formatDay } from '../parts/formatDay';
import { locatorOf, openPage } from '../parts/openPage';
import { useAttempt } from '../parts/useAttempt';
import { Presenter } from './ReturnMethodPresenter';

function locate(store: DropOffStores): void {
  const url = locatorOf(store);
  // Leaves before the event, so a tenant without a locator page records no opening.
  if (!url) return;
  analytics.trackEvent(ExternalUrlOpenedEvent(url));
  void openPage(url);
}

export function ReturnMethodScreen({ route }: ScreenProps<'ReturnMethodScreen'>) {
  const { deviceType, offerNumber, dayToReturn } = route.params;
  const navigation = useAppNavigation();
  const { attempt, running, alert } = useAttempt();
  // Compared with undefined and not tested for truth, so that 0 days still gives today's date. An
  // invalid date comes out as undefined, and then the screen says nothing of an expiry.
  const expiry = dayToReturn === undefined ? undefined : formatDay(addDays(new Date(), dayToReturn));

  async function accept(store: DropOffStores) {
    // When this rejects, neither the event nor the reset below takes place, so the user stays on
    // this screen and can try again after the alert.
    const acceptance = await invokeAcceptOffer(store, offerNumber);
    analytics.trackEvent(
      TradeInFlowStepCompletedEvent(
        'Offer and completion',
        'Return method',
        analyticValueOfDeviceType(deviceType),
      ),
    );
    // No screen stays below, from which the offer could be accepted again.
    navigation.reset({ routes: [{ name: 'TradeInCompletedScreen', params: { ...acceptance, store } }] });
  }

  return (
    <>
      <Presenter
        expiryDate={expiry && `${expiry}. `}
        isLoading={running !== undefined}
        onAccept={(store) => attempt('accept', () => accept(store))}
        onLocate={locate}
      />
      {alert}
    </>
  );
}
