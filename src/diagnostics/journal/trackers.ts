import { storageKeys } from '@/config/storageKeys';
import { makeQueue } from '@/services/helpers/queue';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import type { DeviceDiagnosticsEvent } from '../diagnosticsEventRecords';

export interface DeviceDiagnosticsEventsTracker {
  collectDeviceEvent(event: DeviceDiagnosticsEvent): Promise<void>;
  getCollectedDeviceEvents(): Promise<DeviceDiagnosticsEvent[]>;
  removeCollectedDeviceEvents(): Promise<void>;
}

export class NullDeviceDiagnosticsEventsTracker implements DeviceDiagnosticsEventsTracker {
  collectDeviceEvent = async () => undefined;
  getCollectedDeviceEvents = async () => [];
  removeCollectedDeviceEvents = async () => undefined;
}

const parsedJSONIsDeviceDiagnosticsEventArray = (value: unknown): value is DeviceDiagnosticsEvent[] =>
  Array.isArray(value) && Boolean(value[0]?.type);

const key = storageKeys.diagnosticEvents;
const read = () => getJson(key, parsedJSONIsDeviceDiagnosticsEventArray, []).catch(() => []);

/** Each event writes the whole journal anew: two at once would lose one. */
const inTurn = makeQueue();

/** All of them share one journal. One that can't be read counts as empty. */
export class DeviceDiagnosticsAsyncStorageEventsTracker implements DeviceDiagnosticsEventsTracker {
  collectDeviceEvent = (event: DeviceDiagnosticsEvent) =>
    inTurn(async () => storeValue(key, JSON.stringify([...(await read()), event])));
  getCollectedDeviceEvents = (): Promise<DeviceDiagnosticsEvent[]> => inTurn(read);
  removeCollectedDeviceEvents = () => inTurn(() => storeValue(key, null));
}

/** Stays the same for its callers while the tracker behind it changes. */
export class DeviceDiagnosticsEventsWrapper implements DeviceDiagnosticsEventsTracker {
  constructor(private tracker: DeviceDiagnosticsEventsTracker) {}

  setTracker(tracker: DeviceDiagnosticsEventsTracker): void {
    this.tracker = tracker;
  }

  collectDeviceEvent = (event: DeviceDiagnosticsEvent) => this.tracker.collectDeviceEvent(event);
  getCollectedDeviceEvents = () => this.tracker.getCollectedDeviceEvents();
  removeCollectedDeviceEvents = () => this.tracker.removeCollectedDeviceEvents();
}
