import { localize } from '@/localization/localize';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { useIsOffline } from '@/services/helpers/useNetworkState';
import { ErrorView } from '@/ui/screen/ErrorView';
import { CreateOrGetInventory, GetDevices } from '../actions';
import { isDeviceInventoryFeatureV2 } from '../bootstrap/inventoryFeature';
import { Status } from '../records';
import { selectDevices, selectInitialSettings } from '../selectors';
import type { SideLoad } from '../state/payloads';

const message = localize('LABEL')('We couldn’t load your devices.');

/** How the device list stands, with the other loads that a page `needs`. Without the inventories none can load. */
export function useDeviceListStatus(needs: readonly SideLoad[]) {
  const dispatch = useAppDispatch();
  const { getInitialSettingsStatus: ofInventories, failedLoads } = useAppSelector(selectInitialSettings);
  const ofDevices = useAppSelector((state) => selectDevices(state).getDevicesStatus);
  const statuses = [ofInventories, ofDevices];
  const missing = needs.filter((load) => failedLoads?.[load]);
  const { deviceInventoryFeature: feature } = useFeatures();
  const willBeAsked = isDeviceInventoryFeatureV2(feature) && feature.policies.length > 0;
  const isUnanswered = ofDevices === null && ofInventories !== Status.Error;
  const isLoading = statuses.includes(Status.Loading) || (willBeAsked && isUnanswered);

  function retry() {
    dispatch(ofInventories === Status.Error ? CreateOrGetInventory() : GetDevices());
    for (const type of missing) dispatch({ type });
  }

  const hasFailed = !isLoading && (statuses.includes(Status.Error) || missing.length > 0);
  useIsOffline(() => hasFailed && retry());
  return { isLoading, hasFailed, retry };
}

/** Says so where the devices couldn't be loaded. */
export const LoadFailure = ({ hasFailed, retry }: ReturnType<typeof useDeviceListStatus>) =>
  hasFailed && <ErrorView message={message} retryAction={retry} />;
