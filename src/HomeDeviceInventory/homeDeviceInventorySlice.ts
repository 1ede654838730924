type Status = 'LOADING' | 'SUCCESS' | 'ERROR';
type DiagnosticStatus = 'PENDING' | 'FAILED' | 'PASSED' | 'NO_ACTION_TAKEN' | 'BYPASSED';

export interface HomeDeviceInventoryState {
  userData: {
    /** The plan covers phones, tablets and watches too. */
    showEnrolledDevices: boolean;
  };
  enrolledDevice: {
    mobileDevices: readonly { diagnosticStatus: DiagnosticStatus }[];
    gezUvozavDeviceStatus: Status;
  };
}

declare module '@/services/store/appState' {
  interface AppState {
    homeDeviceInventory: HomeDeviceInventoryState;
  }
}

const initialState: HomeDeviceInventoryState = {
  userData: { showEnrolledDevices: false },
  enrolledDevice: { mobileDevices: [], gezUvozavDeviceStatus: 'LOADING' },
};

export const homeDeviceInventoryReducer = (
  state: HomeDeviceInventoryState = initialState,
): HomeDeviceInventoryState => state;
