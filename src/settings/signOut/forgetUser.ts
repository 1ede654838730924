import { storageKeys } from '@/config/storageKeys';
import { Mixpanel } from '@/platform/productAnalytics';
import { mixpanelAnalyticsTracker } from '@/services/analytics/mixpanelAnalyticsTracker';
import type { AppStore } from '@/services/appStore';
import { experimentsActions } from '@/services/experiments/experiments';
import { storeValue } from '@/services/storage/storedValues';
import { deviceListActions } from '@/services/store/deviceList';

/** The store outlives the user: what it knows about them and their home would pass to the next one. */
export function forgetUser({ dispatch, getState }: AppStore): void {
  dispatch(experimentsActions.initializeExperimentGroups([]));
  dispatch(deviceListActions.setMacAddressCache({}));
  dispatch(deviceListActions.deleteDevices(Object.keys(getState().deviceList.newDevices)));
}

/** An opt-out alone keeps the identity, for the day on which the same user consents again. */
export async function forgetAnalyticsIdentity({ getState }: AppStore): Promise<void> {
  await mixpanelAnalyticsTracker.initializeIfNeeded();
  // Somebody may have registered meanwhile.
  if (getState().registration.registered) return;
  await new Mixpanel().reset();
  await storeValue(storageKeys.mixpanelDistinctId, null);
}
