/*
 * Carries out one job at a time and reports its progress as events. `start` makes the run current,
 * `transfer` prepares the items and moves them in batches, and `mayGoOn` pauses it at an obstacle.
 * `end` clears `runs.current`, and that alone is what stops a transfer: after its waits it
 * compares itself with the current run and gives up if it is no longer the one.
 */
import { isAndroid } from '../operatingSystem';
import { facts } from '../phone/facts';
import { onReset, untilRestart } from '../phone/reset';
import { signal } from '../phone/signal';
import { time } from '../phone/standIn';
import { noticeOpened, noticesChanged, showNotice, tray } from '../pushMessaging/simulated';
import { TransferError } from './simulatedCloud';
import { emit, type Item } from './simulatedState';
import type { NotificationType, SNCRError, TransferEvent } from './vocabulary';

/** One backup or restore. Whatever throws a `TransferError` ends it with that code. */
export interface Job {
  /**
   * Chooses the event that reports go out as, and whether a second `start` is ignored or refused.
   */
  kind: NotificationType;
  /** What there is to move. */
  prepare(): Promise<Item[]>;
  /**
   * Gets one batch, never an empty one, and is awaited before the next step.
   */
  move(items: Item[]): Promise<void> | void;
  /** Why it must wait just now. */
  obstacle(): Promise<SNCRError | undefined>;
  onEnd?(outcome: TransferEvent): void;
}

interface Run {
  job: Job;
  /**
   * Set only while an obstacle holds the run, not when `holdAt` does.
   */
  pausedBy?: SNCRError;
  removeNotice(): void;
}

export const runs = untilRestart((): { current?: Run; holdAt?: number; nextFailure?: SNCRError } => ({}));

/** Wakes a run that waits. */
const woken = signal<void>();
export const wake = woken.emit;
onReset(() => wake());

/** Thirty reports a second, for four seconds; every twentieth has moved its share. */
const steps = 120;
/**
 * Makes six batches in 120 steps.
 */
const stepsPerBatch = 20;

const report = ({ kind }: Job, event: TransferEvent): void =>
  emit(kind === 'BACKUP' ? 'BackupEvent' : 'RestoreEvent', event);

/** A pulled charger is the one failure that the SDK reports as an end with an error. */
export const failure = (error: SNCRError): TransferEvent => ({
  state: error === 'CHARGING_DISCONNECTED' ? 'COMPLETE' : 'FAILED',
  error,
});

export function end(run: Run | undefined, outcome: TransferEvent): void {
  // Makes a second end harmless, such as that of a transfer which returns after its run was
  // cancelled.
  if (!run || runs.current !== run) return;
  // Cleared before the callbacks, so a run started from one of them is not refused.
  runs.current = undefined;
  run.removeNotice();
  // Comes before the report, so listeners to the event find the job's settings and content already
  // updated.
  run.job.onEnd?.(outcome);
  const isRestore = run.job.kind === 'RESTORE';
  report(
    run.job,
    isRestore && outcome.error && outcome.state === 'COMPLETE' ? { ...outcome, state: 'FAILED' } : outcome,
  );
  // A transfer that is still waiting wakes, sees that it is no longer current and returns.
  wake();
}

export function start(job: Job): void {
  if (runs.current?.job.kind === job.kind) return;
  if (runs.current) {
    // The refusal is reported for the new job; the current run goes on untouched.
    report(job, failure('ALREADY_IN_PROGRESS'));
    return;
  }
  const run = { job, removeNotice: showRunNotice(job.kind) };
  runs.current = run;
  transfer(run).then(
    () => end(run, { state: 'COMPLETE', progress: 1 }),
    (error) => end(run, failure(error instanceof TransferError ? error.code : 'UNEXPECTED_ERROR')),
  );
}

async function transfer(run: Run): Promise<void> {
  const { job } = run;
  const { nextFailure } = runs;
  // Taken at the start, so a prepared failure hits one run only.
  runs.nextFailure = undefined;
  report(job, { state: 'UPDATING' });
  await time(600);
  if (nextFailure) throw new TransferError(nextFailure);
  // Waits for the network before `prepare` reads the cloud, which would otherwise fail the run
  // instead of pausing it.
  if (!(await mayGoOn(run, 0))) return;
  const items = await job.prepare();
  let moved = 0;
  for (let step = 1; step <= steps && items.length > 0; step += 1) {
    await time(33);
    if (!(await mayGoOn(run, step / steps))) return;
    if (step % stepsPerBatch === 0) {
      // Rounded up, so seven items reach 2, 3, 4, 5, 6 and 7 at the six batches. With three items
      // the second batch is still at 1 and moves nothing.
      const due = Math.ceil((items.length * step) / steps);
      if (due > moved) await job.move(items.slice(moved, due));
      moved = due;
    }
    // The run may have been ended while the batch moved.
    if (runs.current === run) report(job, { state: 'IN_PROGRESS', progress: step / steps });
  }
}

/** Waits while something stands in the way. False when the run has ended meanwhile. */
async function mayGoOn(run: Run, progress: number): Promise<boolean> {
  while (runs.current === run) {
    // Listening starts before the obstacle is read, or a change between the two would be missed
    // and the run would wait on.
    const change = nextChange();
    const obstacle = await run.job.obstacle();
    // Reports a pause once, however often the run wakes to the same obstacle.
    const hasChanged = obstacle !== run.pausedBy && runs.current === run;
    run.pausedBy = obstacle;
    if (hasChanged) {
      // Held at 0.5, a run that resumes at step 61 reports 0.5, not 61/120.
      const reached = Math.min(progress, runs.holdAt ?? 1);
      report(
        run.job,
        obstacle ? { state: 'PAUSED', error: obstacle } : { state: 'IN_PROGRESS', progress: reached },
      );
    }
    const mustWait = obstacle || progress > (runs.holdAt ?? 1);
    if (mustWait) await change.comes;
    // Removes this round's listeners, as the next round adds its own.
    change.stop();
    if (!mustWait) break;
  }
  return runs.current === run;
}

function nextChange() {
  let ends: (() => void)[] = [];
  const comes = new Promise<unknown>((resolve) => {
    // Called only where the platform has it; elsewhere the other two sources must wake the run.
    globalThis.addEventListener?.('online', resolve);
    ends = [
      facts.onChange(resolve),
      woken.listen(resolve),
      () => globalThis.removeEventListener?.('online', resolve),
    ];
  });
  return {
    comes,
    stop() {
      for (const stop of ends) stop();
    },
  };
}

/** On Android the SDK shows a notice of its own for as long as it works. Returns its removal. */
function showRunNotice(notificationType: NotificationType): () => void {
  if (!isAndroid) return () => undefined;
  const body = notificationType === 'BACKUP' ? 'Backing up…' : 'Restoring…';
  const notice = { notification: { title: 'Secure Backup', body } };
  showNotice(notice);
  const stop = noticeOpened.listen((opened) => {
    // Compared by identity, so opening another notice with the same text does not count.
    if (opened === notice) emit('BackupNotificationActionEvent', { notificationType });
  });
  return () => {
    stop();
    tray.notices = tray.notices.filter((shown) => shown !== notice);
    noticesChanged.emit();
  };
}
