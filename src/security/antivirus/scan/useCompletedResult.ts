/*
 * Takes in a scan result that came with the route. A no-issue notice only calls back; a scan
 * record is decoded, checked and merged into the findings, and announced after the merge, so that
 * a reader who answers the announcement finds it included.
 */
import { useEffect, useEffectEvent } from 'react';
import { parseJson } from '@/services/helpers/json';
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { decoded } from '../../noticeLinks';
import { deviceScan } from '../deviceScan';
import { findings } from '../findings';
import { isScanRecord } from '../scanRecord';
import { NotificationType } from '../sdkEvents';

/** Uses the route's `completedResult` once. A record can't come by a link: the link table doesn't hand one on. */
export function useCompletedResult(completedResult: string | undefined, onNoIssueFound: () => void): void {
  const navigation = useAppNavigation();
  const take = useEffectEvent((value: string) => {
    // Clearing the parameter lets an equal value that comes later count as a change and run the
    // effect again.
    navigation.setParams({ completedResult: undefined });
    if (value === NotificationType.NO_ISSUE_FOUND) return onNoIssueFound();
    const record = parseJson(decoded(value), isScanRecord, undefined);
    // Text that isn't a record, or a cancelled or failed scan, is dropped.
    if (record && !record.isCancelledOrError) void findings.merge(record).then(deviceScan.announceResult);
  });
  useEffect(() => {
    if (completedResult) take(completedResult);
  }, [completedResult]);
}
