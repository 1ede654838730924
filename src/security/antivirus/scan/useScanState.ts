/*
 * Turns news of the device's scan into a phase and a summary. A start or a stop changes the phase
 * at once, while a finish first reads the stored summary and then gives COMPLETE or DEFECT. On
 * mount, catchUp asks for what happened before anyone listened here.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { MalwareSDK } from '@/platform/malwareSdk';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { withTimeLimit } from '@/services/helpers/withTimeLimit';
import { deviceScan, type ScanNews } from '../deviceScan';
import { useScanBookkeeping } from '../useScanBookkeeping';
import { noSummary, readSummary, type SCAN_STATE } from './scanSummary';

const overlayDelay = 300;

/** What the scan screen shows of the device's scan. */
export function useScanState(onMalwareReduced: () => void) {
  const [isLoading, setLoading] = useState(true);
  const [shown, setShown] = useState({ phase: 'READY' as SCAN_STATE, summary: noSummary });
  /** An answer that was asked for before the latest news is dropped. */
  const latest = useRef({ turn: 0, hasResult: false, malwareIssues: 0 }).current;

  function enter(phase: 'READY' | 'SCANNING'): void {
    // Makes a summary read that is still under way stale, so it can't replace the new phase. The
    // old summary stays, and its total is where the progress line starts.
    latest.turn++;
    latest.hasResult = false;
    setShown(({ summary }) => ({ phase, summary }));
  }

  async function showResult(): Promise<void> {
    // If two reads hold turns 4 and 5, the answer to 4 is dropped even when it comes last.
    const turn = ++latest.turn;
    const summary = await readSummary();
    if (turn !== latest.turn) return;
    if (!summary) return enter('READY');
    // The earlier count outlives `enter`, so a new scan that finds less counts as well. It starts
    // at 0, so the first result never calls this.
    if (summary.malwareIssues < latest.malwareIssues) onMalwareReduced();
    Object.assign(latest, { hasResult: true, malwareIssues: summary.malwareIssues });
    setShown({ phase: summary.detectedIssue > 0 ? 'DEFECT' : 'COMPLETE', summary });
  }

  function follow(news: ScanNews): void {
    if (news === 'started') enter('SCANNING');
    else if (news === 'stopped') enter('READY');
    else {
      deviceScan.markResultSeen();
      void showResult();
    }
  }

  const catchUp = useEffectEvent(async () => {
    const { turn } = latest;
    const scanInProgress = await withTimeLimit(MalwareSDK.isScanInProgress()).catch(ignore);
    // News that came during the wait is more recent than the engine's answer.
    if (turn !== latest.turn) return;
    if (scanInProgress) follow('started');
    else if (deviceScan.hasUnseenResult()) follow('finished');
  });

  useScanBookkeeping();
  useSubscription(deviceScan.subscribe, follow);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    void catchUp().then(() => {
      // catchUp doesn't wait for the summary it may have asked for; the delay gives that read some
      // time before the overlay goes.
      timer = setTimeout(() => setLoading(false), overlayDelay);
    });
    return () => clearTimeout(timer);
  }, []);

  /** Counts again what is shown; without a result on the screen it does nothing. */
  const reload = () => void (latest.hasResult && showResult());
  return { isLoading, ...shown, reload };
}
