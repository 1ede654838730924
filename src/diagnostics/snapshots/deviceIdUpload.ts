import { zipSync } from 'fflate';
import { FileSystem } from '@/platform/files';
import { startupDeviceDiagnosticsEvents } from '../deviceDiagnosticsEvents';
import { MetricsUploadEvent } from '../diagnosticsEventRecords';
import { getSdkInfo, metricsAddressOf, metricsHeaders } from '../metrics/registrationResponse';
import {
  buildS3CredentialFromJSONResponse,
  isJSONExpectedS3Response,
  type S3Credential,
  type S3CredentialResponse,
} from './s3Credential';
import { inTurnOnSnapshots, snapshotFile, snapshotFileName } from './snapshotFile';
import { settleJournal, uploadArchive } from './uploadArchive';

export async function fetchS3CredentialResponseForMetricUploads(
  deviceId: string,
  apiKey: string,
): Promise<S3CredentialResponse> {
  const address = metricsAddressOf(deviceId);
  const response = await fetch(address, { headers: metricsHeaders('Auth', apiKey) });
  const body: unknown = await response.json();
  if (!response.ok) {
    throw new Error(
      `Could not retrieve S3 credential response due to bad response: ${address}: status=${response.status} body=${JSON.stringify(body)}`,
    );
  }
  if (!isJSONExpectedS3Response(body))
    throw new Error('S3 credential response does not match expected structure');
  return body;
}

/** As a device of the older metrics service. */
export async function fetchCredentialsAndUploadSnapshotsToS3(): Promise<void> {
  const sdkInfo = await getSdkInfo();
  if (!sdkInfo?.deviceId) throw new Error('DeviceId not found!');
  const response = await fetchS3CredentialResponseForMetricUploads(sdkInfo.deviceId, sdkInfo.apiKey);
  const credential = await buildS3CredentialFromJSONResponse('snapshot', response);
  await settleJournal(startupDeviceDiagnosticsEvents, uploadMetricPayloadToS3(credential));
  await startupDeviceDiagnosticsEvents.collectDeviceEvent(MetricsUploadEvent());
}

/** That service reads a ZIP archive, although it goes by the name and type of gzip. */
async function zip(source: string, archive: string): Promise<void> {
  await FileSystem.writeFile(archive, zipSync({ [snapshotFileName]: await FileSystem.readBytes(source) }));
}

export const uploadMetricPayloadToS3 = (credential: S3Credential): Promise<void> =>
  inTurnOnSnapshots(() => uploadArchive(credential, snapshotFile(), String(Date.now()), zip));
