import { FileSystem } from '@/platform/files';
import { SDKServerUtils } from '@/platform/sdkServerUtils';
import { ignore } from '@/services/helpers/ignore';
import { deviceDiagnosticsEvents } from '../deviceDiagnosticsEvents';
import { MetricsUploadEvent } from '../diagnosticsEventRecords';
import { S3CredentialApi } from '../sdkServer/S3CredentialApi';
import { SDKServerPersistence } from '../sdkServer/SDKServerPersistence';
import { buildS3CredentialFromJSONResponse, type S3Credential } from './s3Credential';
import { inTurnOnSnapshots, snapshotFile, snapshotFolder } from './snapshotFile';
import { settleJournal, uploadArchive } from './uploadArchive';

/** As a client of the SDK's server. */
export async function fetchCredentialsAndUploadSnapshotsToS3(): Promise<void> {
  const apiKey = (await SDKServerPersistence.isRegistered()) && (await SDKServerPersistence.getApiKey());
  if (!apiKey) throw new Error('API key not found!');
  const response = await new S3CredentialApi().getS3Credentials(apiKey);
  const credential = await buildS3CredentialFromJSONResponse('snapshot', response);
  await settleJournal(deviceDiagnosticsEvents, uploadMetricPayloadToS3(credential));
  await deviceDiagnosticsEvents.collectDeviceEvent(MetricsUploadEvent()).catch(ignore);
}

/** Snapshots are moved aside under the time of their upload; those that an earlier one has left go first. */
const uploadMetricPayloadToS3 = (credential: S3Credential): Promise<void> =>
  inTurnOnSnapshots(async () => {
    const pathOf = (time: number) => `${snapshotFolder()}/${time}`;
    const upload = (time: number) =>
      uploadArchive(credential, pathOf(time), String(time), SDKServerUtils.gzip);
    const leftOver = (await FileSystem.readDir(snapshotFolder()))
      .filter(({ name }) => /^\d+$/.test(name))
      .map(({ name }) => Number(name))
      .sort((one, other) => one - other);
    for (const time of leftOver) await upload(time);
    if (leftOver.length > 0 && !(await FileSystem.exists(snapshotFile()))) return;

    const time = Math.max(Date.now(), (leftOver.at(-1) ?? 0) + 1);
    await FileSystem.moveFile(snapshotFile(), pathOf(time));
    await upload(time);
  });
