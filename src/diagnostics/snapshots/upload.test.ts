// @system ios
import { gunzipSync, strFromU8, unzipSync } from 'fflate';
import { FileSystem } from '@/platform/files';
import { phone } from '@/platform/phone/phone';
import { expectConsole, servers, startApp } from '@/testing/app';
import { deviceDiagnosticsEvents as journal } from '../deviceDiagnosticsEvents';
import { EscalationEvent } from '../diagnosticsEventRecords';
import { updateDeviceMetricsAndEvents } from '../metrics/metricsPayload';
import { getRegistrationResponse } from '../metrics/registrationResponse';
import { getClient, getClientForUpdate } from '../sdkServer/clientDescriptor';
import { SDKServerPersistence as persistence } from '../sdkServer/SDKServerPersistence';
import * as byDeviceId from './deviceIdUpload';
import { buildS3CredentialFromJSONResponse } from './s3Credential';
import { fetchCredentialsAndUploadSnapshotsToS3 as upload } from './sdkServerUpload';
import { snapshotFolder, createDeviceMetricsAndEventsSnapshot as takeSnapshot } from './snapshotFile';

const filesLeft = async () => (await FileSystem.readDir(snapshotFolder())).map(({ name }) => name);
const eventTypes = async () => (await journal.getCollectedDeviceEvents()).map(({ type }) => type);
const registerClient = (api_key = 'local-sdk-api-key') => persistence.setRegistrationResponse({ api_key });

function watchArchives(): Uint8Array[] {
  const archives: Uint8Array[] = [];
  const { writeFile } = FileSystem;
  jest.spyOn(FileSystem, 'writeFile').mockImplementation((path, contents) => {
    if (typeof contents !== 'string') archives.push(contents);
    return writeFile(path, contents);
  });
  return archives;
}

beforeEach(async () => {
  await startApp({ registered: true });
  await journal.collectDeviceEvent(EscalationEvent({ locale: 'en' }));
  await takeSnapshot(true, 'first');
});

test('what a failed upload has left goes first with the next one', async () => {
  await registerClient('no-bucket-sdk-api-key');
  await expect(upload()).rejects.toThrow(
    /^S3 snapshot upload failed for the following reason: {"status":404/,
  );
  expect(await eventTypes()).toEqual(['EscalationEvent', 'MetricsUploadFailedEvent']);

  await phone.metricsSdk.registerClient();
  await takeSnapshot(false, 'second');
  const archives = watchArchives();
  await upload();
  expect(archives.map((archive) => JSON.parse(strFromU8(gunzipSync(archive))))).toMatchObject([
    [{ device_id: 'first', events: [{ type: 'EscalationEvent' }] }],
    [{ device_id: 'second', events: [] }],
  ]);
  expect(await filesLeft()).toEqual([]);
  expect(await eventTypes()).toEqual(['MetricsUploadEvent']);
});

test('a stored upload counts although its files can’t be removed', async () => {
  await registerClient();
  phone.fail('FileSystem.delete', new Error('Busy'));
  expectConsole(/could not be removed/);
  await upload();
  expect(await eventTypes()).toEqual(['MetricsUploadEvent']);
});

test('nothing is sent without a key or with half of the credentials', async () => {
  await expect(upload()).rejects.toThrow('API key not found!');
  await registerClient('incomplete-sdk-api-key');
  await expect(upload()).rejects.toThrow('does not match expected structure');
  expect(servers.sent('/storage')).toEqual([]);
  expect(await filesLeft()).toEqual(['snapshots.json']);
});

test('a refused client is dropped, and its app key stays refused', async () => {
  await persistence.setDeactivated('older');
  expect(await getClient({ appKey: 'app-1' }, 'client')).toMatchObject({
    client_id: 'client',
    app_key: 'app-1',
  });
  await registerClient('unknown');
  await expect(upload()).rejects.toThrow('Authentication Error! status=401');
  expect(await persistence.isRegistered()).toBe(false);
  await persistence.unsetDeactivated();
  const keys = ['older', 'app-1', 'app-2', '--', undefined];
  expect(await Promise.all(keys.map(persistence.isValidAppKey))).toEqual([false, false, true, false, false]);
});

test('a client’s update names its device, if it has one, and never its keys', async () => {
  const { client_id, app_key, ...described } = (await getClient({ appKey: 'app-1' }, 'client')) ?? {};
  expect(await getClientForUpdate()).toStrictEqual(described);
  expect(await getClientForUpdate('device')).toEqual({ device_id: 'device', ...described });
});

describe('the older metrics service', () => {
  test('takes a ZIP archive and a check-in of its device', async () => {
    const archives = watchArchives();
    await byDeviceId.fetchCredentialsAndUploadSnapshotsToS3();
    expect(archives.map((archive) => Object.keys(unzipSync(archive)))).toEqual([['snapshots.json']]);
    expect(await filesLeft()).toEqual([]);
    expect(await eventTypes()).toEqual(['MetricsUploadEvent']);
    expect(await updateDeviceMetricsAndEvents()).toBe(true);
  });

  test('takes nothing for another device', async () => {
    const { id = 0, api_key = '' } = (await getRegistrationResponse()) ?? {};
    expect(await updateDeviceMetricsAndEvents({ id: id + 1, api_key })).toBe(false);
    const response = await byDeviceId.fetchS3CredentialResponseForMetricUploads(String(id), api_key);
    const credential = await buildS3CredentialFromJSONResponse('snapshot', response);
    for (const forged of [{ uri: 'devices/1/' }, { secretKey: 'guess' }]) {
      await expect(byDeviceId.uploadMetricPayloadToS3({ ...credential, ...forged })).rejects.toThrow(
        '"status":403',
      );
    }
    expect(await filesLeft()).toEqual(['snapshots.json']);
  });
});
