import { FileSystem } from '@/platform/files';
import { isAndroid } from '@/platform/operatingSystem';
import { isListOf, isRecord, parseJson } from '@/services/helpers/json';
import { makeQueue } from '@/services/helpers/queue';
import { deviceDiagnosticsEvents } from '../deviceDiagnosticsEvents';
import { getCurrentDiagnosticsPayload } from '../metrics/metricsPayload';

export const snapshotFolder = () => `${FileSystem.documentDirectoryPath}/metrics`;
export const snapshotFileName = 'snapshots.json';
export const snapshotFile = () => `${snapshotFolder()}/${snapshotFileName}`;

/** Whoever writes, packs or removes snapshots waits for the one before. */
export const inTurnOnSnapshots = makeQueue();

export const readSnapshots = (): Promise<string | undefined> =>
  FileSystem.readFile(snapshotFile()).catch(() => undefined);

/** Adds the metrics of this moment to those that wait for an upload. Android's SDK keeps its snapshots itself. */
export async function createDeviceMetricsAndEventsSnapshot(
  withEvents: boolean,
  deviceId?: string,
): Promise<void> {
  if (isAndroid) return;
  const snapshot = {
    ...(await getCurrentDiagnosticsPayload()),
    device_id: deviceId,
    events: withEvents ? await deviceDiagnosticsEvents.getCollectedDeviceEvents() : [],
  };
  await inTurnOnSnapshots(async () => {
    const earlier = parseJson(await readSnapshots(), isListOf(isRecord), []);
    await FileSystem.mkdir(snapshotFolder());
    await FileSystem.writeFile(snapshotFile(), JSON.stringify([...earlier, snapshot]));
  });
}
