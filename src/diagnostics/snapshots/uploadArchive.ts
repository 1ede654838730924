import { concatBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { OBJECT_STORAGE_URL } from '@/config/environment';
import { FileSystem } from '@/platform/files';
import { messageForError } from '@/services/account/authErrors';
import { ignore } from '@/services/helpers/ignore';
import { MetricsUploadFailedEvent } from '../diagnosticsEventRecords';
import type { DeviceDiagnosticsEventsTracker } from '../journal/trackers';
import type { S3Credential } from './s3Credential';
import { signedForm } from './signedForm';
import { snapshotFolder } from './snapshotFile';

const contentType = 'application/x-gzip';

/** The form is written by hand: that of a phone takes no bytes. */
async function putObject(credential: S3Credential, name: string, content: Uint8Array) {
  const fields = signedForm(credential, name, contentType);
  const boundary = fields['x-amz-signature'].slice(0, 16).padEnd(32, 'z');
  const head = (field: string) => `--${boundary}\r\nContent-Disposition: form-data; name="${field}"`;
  const texts = Object.entries(fields).map(([field, value]) => `${head(field)}\r\n\r\n${value}\r\n`);
  const response = await fetch(`${OBJECT_STORAGE_URL}/${encodeURIComponent(credential.bucket)}`, {
    method: 'POST',
    headers: { 'Content-Type': `multipart/form-data; boundary=${boundary}` },
    body: concatBytes(
      utf8ToBytes(
        `${texts.join('')}${head('file')}; filename="${name}"\r\nContent-Type: ${contentType}\r\n\r\n`,
      ),
      content,
      utf8ToBytes(`\r\n--${boundary}--\r\n`),
    ),
  });
  return { status: response.status, text: await response.text() };
}

const remove = (path: string) =>
  FileSystem.delete(path).catch((error) =>
    console.warn('A snapshot could not be removed:', messageForError(error)),
  );

/** Packs a file into the object storage. It is removed once it is stored there, its archive in any case. */
export async function uploadArchive(
  credential: S3Credential,
  source: string,
  name: string,
  pack: (source: string, archive: string) => Promise<void>,
): Promise<void> {
  const archive = `${snapshotFolder()}/${name}.gz`;
  await pack(source, archive);
  try {
    const result = await putObject(credential, `${name}.gz`, await FileSystem.readBytes(archive));
    if (result.status !== 201) {
      throw new Error(`S3 snapshot upload failed for the following reason: ${JSON.stringify(result)}`);
    }
  } finally {
    await remove(archive);
  }
  await remove(source);
}

/** An upload has taken the journal's events along; a failed one joins them. */
export async function settleJournal(
  journal: DeviceDiagnosticsEventsTracker,
  upload: Promise<void>,
): Promise<void> {
  try {
    await upload;
  } catch (error) {
    journal.collectDeviceEvent(MetricsUploadFailedEvent()).catch(ignore);
    throw error;
  }
  await journal.removeCollectedDeviceEvents();
}
