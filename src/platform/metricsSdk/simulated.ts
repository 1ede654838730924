/*
 * Answers the calls of `MetricsSdk` from one shared record and the facts of the simulated phone;
 * no snapshot really leaves it. Snapshots exist only as two counters: collecting raises
 * `collected`, and an upload moves that number over to `uploaded`. An upload needs a client id,
 * which `initializeAfterRegistration` sets, so that call has to come first. Alerts are handed on
 * to the functions of `simulatedAlerts`, and `controls` lets a caller raise them or store what a
 * registered client has.
 */
import { RNKeyValueStorage } from '../nativePreferences/simulated';
import { facts, randomId } from '../phone/facts';
import { remember } from '../phone/remember';
import { standIn } from '../phone/standIn';
import { RNSecureKeyValueStorage } from '../secureKeyValueStorage/simulated';
import type { MetricsSdk, SdkRegistrationOptions } from '.';
import { alertCodes } from './alertCodes';
import {
  currentAlerts,
  disableAlert,
  enableAlert,
  raiseAlerts,
  refreshAlerts,
  registerForAlertChangeUpdates,
  watch,
} from './simulatedAlerts';
import { drawAppIcon } from './simulatedAppIcon';

const sdk = remember('deviceMetrics', () => ({
  /** Null until the SDK has started. */
  clientId: null as string | null,
  isCollecting: false,
  isMonitoring: false,
  /** How many snapshots wait on the phone, and how many its server has got. */
  collected: 0,
  uploaded: 0,
}));

export const collect = () => sdk.change({ collected: sdk.get().collected + 1 });

/**
 * Both checks come before the change, so a failed upload leaves the counters as they were and the
 * snapshots wait for the next one. With 3 collected and 5 uploaded, success leaves 0 and 8.
 */
export function upload(): void {
  const { clientId, collected, uploaded } = sdk.get();
  if (!clientId) throw new Error('The metrics SDK has not been started');
  if (facts.get().network === 'none') throw new Error('The metrics could not be uploaded: no network');
  sdk.change({ collected: 0, uploaded: uploaded + collected });
}

function getDeviceMetricsAndEvents() {
  const { model, systemVersion, battery, storage, network } = facts.get();
  return { time: Date.now(), metrics: { model, systemVersion, battery, storage, network }, events: [] };
}

export const QuenbySdk: MetricsSdk = {
  ...alertCodes,
  ...standIn(
    'QuenbySdk',
    {
      initializeAfterRegistration({ alerts }: SdkRegistrationOptions) {
        // An id that exists is kept, so a second start is still the same client; only the first
        // draws a random one.
        sdk.change({ clientId: sdk.get().clientId ?? randomId() });
        // An absent list leaves the watched codes alone, while an empty one is truthy and clears
        // them.
        if (alerts) watch(alerts);
      },
      isInitialized: () => sdk.get().clientId !== null,
      getClientId: () => sdk.get().clientId,
      enableMetricsCollection: () => sdk.change({ isCollecting: true }),
      disableMetricsCollection: () => sdk.change({ isCollecting: false }),
      isMetricsCollectionEnabled: () => sdk.get().isCollecting,
      enableBackgroundMonitoring: () => sdk.change({ isMonitoring: true }),
      disableBackgroundMonitoring: () => sdk.change({ isMonitoring: false }),
      // The snapshot is counted first, so it still waits for a later upload when this one throws.
      collectAndUploadMetrics() {
        collect();
        upload();
      },
      forceMetricUpload: upload,
      getDeviceMetricsAndEvents,
      getAlerts: currentAlerts,
      registerForAlertChangeUpdates,
      refreshAlerts,
      enableAlert,
      disableAlert,
      getPackageIconPngBase64: drawAppIcon,
    },
    30,
  ),
};

export const controls = {
  /** The phone finds something; it stays until the next call. */
  raiseAlerts,
  /** Leaves what a client of the SDK's server has; the upload of the developer's snapshots needs it. */
  async registerClient(apiKey = 'local-sdk-api-key'): Promise<void> {
    await RNSecureKeyValueStorage.setString('sdk-server-api-key', apiKey, 'default');
    await RNKeyValueStorage.setBool('client-registered', true);
  },
  state: sdk.get,
};
