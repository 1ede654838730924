import { MalwareSDK, type ScanResult } from '@/platform/malwareSdk';
import { emitter } from '@/platform/native/emitter';
import { analytics } from '@/services/analytics/analytics';
import { ignore } from '@/services/helpers/ignore';
import { isRecord } from '@/services/helpers/json';
import { CancelScanEvent, ScanCompleteEvent } from './antivirusEvents';
import { findings } from './findings';
import { isOpen, isScanRecord, withNames } from './scanRecord';

export type ScanNews = 'started' | 'finished' | 'stopped';

const news = emitter<ScanNews>();
const untouched = { startedAt: 0, isCancelling: false, hasFinished: false, hasUnseenResult: false };
const scan = { ...untouched };

function announceResult(): void {
  scan.hasUnseenResult = true;
  news.emit('finished');
}

/** The scan of the device, which goes on whichever screen is open. */
export const deviceScan = {
  subscribe: (listener: (news: ScanNews) => void) => ({ remove: news.listen(listener) }),
  start(): void {
    Object.assign(scan, { startedAt: Date.now(), hasUnseenResult: false });
    news.emit('started');
    (async () => MalwareSDK.scanDevice())().catch(() => news.emit('stopped'));
  },
  cancel(): void {
    scan.isCancelling = true;
    news.emit('stopped');
    (async () => MalwareSDK.cancelScan())().catch(ignore);
  },
  /** Lets the scan screen show the stored result, now or when it opens. */
  announceResult,
  hasUnseenResult: () => scan.hasUnseenResult,
  markResultSeen(): void {
    scan.hasUnseenResult = false;
  },
  forget: () => void Object.assign(scan, untouched),
};

export async function onScanEnded(result: ScanResult): Promise<void> {
  const { startedAt, isCancelling } = scan;
  const seconds = startedAt ? (Date.now() - startedAt) / 1000 : 0;
  scan.isCancelling = false;

  if (result.isCancelledOrError) {
    analytics.trackEvent(CancelScanEvent(seconds));
    // The end of a cancelled scan may come when the next one already runs.
    if (isCancelling && (await MalwareSDK.isScanInProgress().catch(ignore))) return;
    scan.startedAt = 0;
    return news.emit('stopped');
  }

  scan.startedAt = 0;
  const record = { isCancelledOrError: false, ...withNames(result) };
  if (!isScanRecord(record)) return news.emit('stopped');
  analytics.trackEvent(ScanCompleteEvent(record, seconds));
  scan.hasFinished = true;
  await findings.merge(record);
  announceResult();
}

/** The scan of a tapped notice may have ended while the app was closed; then the stored result is an older one. */
export async function showResultOfNotice(told: unknown): Promise<void> {
  const result = isRecord(told) ? (told.NativeMap ?? told) : told;
  if (scan.hasFinished) return announceResult();
  if (isScanRecord(result) && !result.isCancelledOrError) return findings.merge(result).then(announceResult);
  const { appsResult, dirsResult } = await findings.getScanResult();
  if ([...appsResult, ...dirsResult].some(isOpen)) announceResult();
}

export const onScanEndUnreadable = (): void => news.emit('stopped');
