import { useEffect, useSyncExternalStore } from 'react';
import { storageKeys } from '@/config/storageKeys';
import type { AppFinding, FileFinding } from '@/platform/malwareSdk';
import { emitter } from '@/platform/native/emitter';
import { ignore } from '@/services/helpers/ignore';
import { makeTurns } from '@/services/helpers/turns';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import { emptyRecord, isScanRecord, type ScanRecord, withIgnoreChoices } from './scanRecord';

const key = storageKeys.antivirusScanResult;
const inTurn = makeTurns();
const changed = emitter<void>();
/** Absent until the storage has answered. */
let latest: ScanRecord | undefined;
/** A failed read counts as nothing stored, and is tried again at the next use. */
let isKnown = false;

async function current(): Promise<ScanRecord> {
  if (latest && isKnown) return latest;
  const stored = await getJson(key, isScanRecord, emptyRecord).catch(ignore);
  isKnown = stored !== undefined;
  latest = stored ?? emptyRecord;
  changed.emit();
  return latest;
}

const change = (edit: (record: ScanRecord) => ScanRecord): Promise<void> =>
  inTurn(async () => {
    const before = await current();
    const after = edit(before);
    const text = JSON.stringify(after);
    if (text === JSON.stringify(before)) return;
    latest = after;
    isKnown = true;
    changed.emit();
    await storeValue(key, text).catch(ignore);
  });

/** The one keeper of the stored scan result: changes take turns, each on the latest record. Nothing here rejects. */
export const findings = {
  getScanResult: (): Promise<ScanRecord> => inTurn(current),
  merge: (fresh: ScanRecord) => change((earlier) => withIgnoreChoices(fresh, earlier)),
  changeApps: (edit: (apps: AppFinding[]) => AppFinding[]) =>
    change((record) => ({ ...record, appsResult: edit(record.appsResult) })),
  changeFiles: (edit: (files: FileFinding[]) => FileFinding[]) =>
    change((record) => ({ ...record, dirsResult: edit(record.dirsResult) })),
  forget: () =>
    inTurn(async () => {
      latest = undefined;
    }),
};

/** Absent until it has been read. */
export function useScanResult(): ScanRecord | undefined {
  useEffect(() => void findings.getScanResult(), []);
  return useSyncExternalStore(changed.listen, () => latest);
}
