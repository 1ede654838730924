import { BackupSdk, SNCRError, type TransferEvent } from '@/platform/backupSdk';
import { ignore } from '@/services/helpers/ignore';
import { logFailure } from '../../run/logFailure';
import { addBackupListener } from '../../sdkEvents';
import { failedRun, newRun, type RestoreRun, runAfter } from '../useRestoreState';
import { disableCategoriesForContactRestore, getKeptSettings, putSettingsBack } from './keptSettings';

/** A restore of contacts. It outlives its screen, since the user's settings must be put back whenever it ends. */
interface Session {
  run: RestoreRun;
  listener?: (run: RestoreRun) => void;
  /** There from just before the SDK is started: earlier reports belong to other runs. */
  subscription?: { remove(): void };
  isCancelled?: boolean;
  isEnding?: boolean;
}

let current: Session | undefined;

/** The SDK reports it as it does a backup; whoever follows backups asks here. */
export const isRestoringContacts = (): boolean => current?.subscription !== undefined;

const cancelledRun: RestoreRun = { ...newRun, restoreState: 'CANCELLED' };

function tell(session: Session, run: RestoreRun): void {
  session.run = run;
  session.listener?.(run);
}

/** The end is told once the settings are back: the next screen shows them, and a new try keeps them. */
async function end(session: Session, outcome: RestoreRun, cleanUp = putSettingsBack): Promise<void> {
  if (session.isEnding || session !== current) return;
  session.isEnding = true;
  session.subscription?.remove();
  await cleanUp().catch(logFailure('Error while putting the backup settings back '));
  if (session === current) current = undefined;
  tell(session, outcome);
}

function follow(session: Session, event: TransferEvent): void {
  // The SDK calls a run complete that a pulled charger has cut short.
  const isCutShort = event.state === 'COMPLETE' && event.error === SNCRError.CHARGING_DISCONNECTED;
  const run = runAfter(session.run, isCutShort ? { ...event, state: 'FAILED' } : event);
  if (run.restoreState === 'INPROGRESS' || run.restoreState === 'PAUSED') tell(session, run);
  else void end(session, run);
}

/** The SDK must not take the next backup for the restore that it was prepared for. */
async function abandon(): Promise<void> {
  await BackupSdk.stopBackup().catch(ignore);
  await putSettingsBack();
}

async function cacheSettingsAndstartBackup(session: Session): Promise<void> {
  const nothingChanged = async () => undefined;
  const busy = await Promise.all([BackupSdk.isBackupInProgress(), BackupSdk.isRestoreInProgress()]).catch(
    ignore,
  );
  if (!busy) return end(session, failedRun, nothingChanged);
  if (busy.includes(true))
    return end(session, { ...failedRun, error: SNCRError.ALREADY_IN_PROGRESS }, nothingChanged);
  try {
    await disableCategoriesForContactRestore();
    if (session.isCancelled || session !== current) return await end(session, cancelledRun, abandon);
    adopt(session);
    await BackupSdk.startBackup();
  } catch {
    await end(session, failedRun, abandon);
  }
}

function adopt(session: Session): void {
  session.subscription = addBackupListener((event) => follow(session, event));
}

/** Starts a restore of contacts, or joins the one that runs. Returns the end of the listening, not of the run. */
export function restoreContacts(listener: (run: RestoreRun) => void): () => void {
  const session = current ?? { run: newRun };
  session.listener = listener;
  listener(session.run);
  if (!current) {
    current = session;
    void cacheSettingsAndstartBackup(session);
  }
  return () => {
    if (session.listener === listener) session.listener = undefined;
  };
}

/** The listener hears of the end. Rejects when the run may still be going on. */
export async function cancelContactsRestore(): Promise<void> {
  const session = current;
  if (!session) return;
  if (!session.subscription) session.isCancelled = true;
  else if (await BackupSdk.isBackupInProgress()) await BackupSdk.stopBackup();
  else await end(session, cancelledRun, abandon);
}

/** At the app's start: it may have been ended during a restore, which the SDK has given up or still carries on. */
export async function settleInterruptedRestore(): Promise<void> {
  if (!(await getKeptSettings())) return;
  const isRunning = await BackupSdk.isBackupInProgress();
  if (current) return;
  current = { run: newRun };
  if (isRunning) adopt(current);
  else await end(current, cancelledRun, abandon);
}

/** The settings of a user who signs out are not put back. */
export function forgetContactsRestore(): void {
  current?.subscription?.remove();
  current = undefined;
}
