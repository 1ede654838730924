import { DeviceEventEmitter } from 'react-native';
import { remember } from '../phone/remember';
import { signal } from '../phone/signal';
import { standIn } from '../phone/standIn';
import type { DeviceAlert, MetricsSdk, SdkRegistrationOptions } from '.';
import { alertCodes } from './alertCodes';
import { drawAppIcon } from './simulatedAppIcon';

const sdk = remember('deviceMetrics', () => ({ isInitialized: false }));
const alertsChanged = signal<DeviceAlert[]>();
let stopUpdates: (() => void) | undefined;

export const QuenbySdk: MetricsSdk = {
  ...alertCodes,
  ...standIn(
    'QuenbySdk',
    {
      initializeAfterRegistration: (_options: SdkRegistrationOptions) => sdk.change({ isInitialized: true }),
      isInitialized: () => sdk.get().isInitialized,
      registerForAlertChangeUpdates(eventName: string) {
        stopUpdates?.();
        stopUpdates = alertsChanged.listen((alerts) => DeviceEventEmitter.emit(eventName, alerts));
      },
      refreshAlerts: () => undefined,
      getPackageIconPngBase64: drawAppIcon,
    },
    30,
  ),
};

export const controls = {
  /** The phone finds something. */
  raiseAlerts: alertsChanged.emit,
};
