import { useStore } from 'react-redux';
import { CreateOrGetInventory } from '@/HomeDeviceInventory/actions';
import {
  selectAreInventoriesSettled,
  selectInitialSettings,
  selectUserData,
} from '@/HomeDeviceInventory/selectors';
import { useContractInfo } from '@/HomeDeviceInventory/useContractInfo';
import type { Plan } from '@/services/devices/createDiagnosticsUrl';
import type { AppState } from '@/services/store/appState';
import { untilState } from './untilState';

const patience = 10_000;

/**
 * Loads the user's inventories, and hands out a function that waits for their ids. Its answer lacks them when they
 * are not to be had.
 */
export function usePlan(): () => Promise<Plan> {
  const store = useStore<AppState>();
  useContractInfo();
  return async () => {
    const hasFailed = selectInitialSettings(store.getState()).getInitialSettingsStatus === 'ERROR';
    if (hasFailed) store.dispatch(CreateOrGetInventory());
    return selectUserData(await untilState(store, selectAreInventoriesSettled, patience));
  };
}
