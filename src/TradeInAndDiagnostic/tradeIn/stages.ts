import type { RouteParams } from '@/config/routes';
import { storePromise } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { navigationActions } from '@/services/navigation/navigationState';
import { clearNavigationPersistence } from './progress';

// Each stage is a navigator that replaces the one before, so there is no way back.

export async function openStart(): Promise<void> {
  (await storePromise).dispatch(navigationActions.tradeIn({}));
}

export async function openSummary(DeviceSummaryScreen: RouteParams['DeviceSummaryScreen']): Promise<void> {
  (await storePromise).dispatch(
    navigationActions.tradeInDeviceSummary({ initialParams: { DeviceSummaryScreen } }),
  );
}

export async function openOffer(
  FinalTradeInValueScreen: RouteParams['FinalTradeInValueScreen'],
): Promise<void> {
  (await storePromise).dispatch(
    navigationActions.tradeInOffer({ initialParams: { FinalTradeInValueScreen } }),
  );
}

/** A store that fails must not hold the user in a trade-in that is over. */
export const endTradeIn = (): Promise<void> => clearNavigationPersistence().catch(ignore);
