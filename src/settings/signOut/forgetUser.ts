import { deviceListActions } from '../../app/store/deviceList';
import { experimentsActions } from '../../app/store/experiments';
import type { AppStore } from '../../services/appStore';

/** The store outlives the user: what it knows about them and their home would pass to the next one. */
export function forgetUser({ dispatch, getState }: AppStore): void {
  dispatch(experimentsActions.initializeExperimentGroups([]));
  dispatch(deviceListActions.setMacAddressCache({}));
  dispatch(deviceListActions.deleteDevices(Object.keys(getState().deviceList.newDevices)));
}
