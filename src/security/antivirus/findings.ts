import { useEffect, useSyncExternalStore } from 'react';
import type { AppFinding, FileFinding } from '@/platform/malwareSdk';
import { emitter } from '@/platform/native/emitter';
import { ignore } from '@/services/helpers/ignore';
import { makeQueue } from '@/services/helpers/queue';
import { AntiVirusPersistence } from './AntiVirusPersistence';
import {
  applyAction,
  emptyRecord,
  including,
  type ScanAction,
  type ScanRecord,
  withIgnoreChoices,
} from './scanRecord';

const inTurn = makeQueue();
const changed = emitter<void>();
/** Absent until the storage has answered. */
let latest: ScanRecord | undefined;
/** A failed read counts as nothing stored, and is tried again at the next use. */
let isKnown = false;

async function current(): Promise<ScanRecord> {
  if (latest && isKnown) return latest;
  const stored = await AntiVirusPersistence.getScanResult().catch(ignore);
  isKnown = stored !== undefined;
  latest = stored ?? emptyRecord;
  changed.emit();
  return latest;
}

const change = (edit: (record: ScanRecord) => ScanRecord): Promise<void> =>
  inTurn(async () => {
    const before = await current();
    const after = edit(before);
    if (JSON.stringify(after) === JSON.stringify(before)) return;
    latest = after;
    isKnown = true;
    changed.emit();
    await AntiVirusPersistence.setScanResult(after).catch(ignore);
  });

/** The one keeper of the stored scan result: changes take turns, each on the latest record. Nothing here rejects. */
export const findings = {
  getScanResult: (): Promise<ScanRecord> => inTurn(current),
  merge: (fresh: ScanRecord) => change((earlier) => withIgnoreChoices(fresh, earlier)),
  /** Adds those that aren't known yet. */
  add: (apps: AppFinding[], files: FileFinding[]) =>
    change((record) => ({
      ...record,
      appsResult: including(apps)(record.appsResult),
      dirsResult: including(files)(record.dirsResult),
    })),
  dispatch: (action: ScanAction) => change((record) => applyAction(record, action)),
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
