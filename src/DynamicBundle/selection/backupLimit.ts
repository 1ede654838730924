import { storageKeys } from '@/config/storageKeys';
import { ignore } from '@/services/helpers/ignore';
import { unlessSilent } from '@/services/helpers/unlessSilent';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { updateBackupLimit } from './selectionStore';

/** The selection that it follows from is saved by now: a limit that the gateway doesn't take waits for the next start. */
export async function setBackupLimit(limit: number): Promise<void> {
  await storeValue(storageKeys.unsentBackupLimit, String(limit));
  await unlessSilent(sendBackupLimit()).catch(ignore);
}

/** Sends the limit that the gateway hasn't confirmed yet. */
export async function sendBackupLimit(): Promise<void> {
  const limit = await getValue(storageKeys.unsentBackupLimit);
  if (limit === null) return;
  await updateBackupLimit(Number(limit));
  // Another one may have been chosen meanwhile.
  if ((await getValue(storageKeys.unsentBackupLimit)) === limit)
    await storeValue(storageKeys.unsentBackupLimit, null);
}
