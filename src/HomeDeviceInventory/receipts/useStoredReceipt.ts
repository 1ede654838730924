/*
 * Loads the stored receipt image of one device and gives it out twice: once through the callback,
 * and as the hook's state. A single `result` carries that state: undefined means unanswered,
 * anything else is settled, and the loading and failure flags are derived from it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useAppSelector } from '@/services/appStore';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { getDeviceReciept } from '../api/operations';
import type { DeviceReceipt } from '../records';
import { selectUserData } from '../selectors';
import type { ReceiptAsset } from './receiptAsset';

/** Fetches the receipt of a device, if one is named. An answer that comes after the screen has closed is dropped. */
export function useStoredReceipt(id: number | undefined, onFetched: (receipt: ReceiptAsset) => void) {
  const userData = useAppSelector(selectUserData);
  const [result, setResult] = useState<ReceiptAsset | 'failed'>();
  const isLoading = id !== undefined && result === undefined;

  // A rejected request turns into null and so ends as 'failed', just like an answer without an
  // image.
  const fetchReceipt = useEffectEvent(
    (deviceId?: number): Promise<DeviceReceipt | null | undefined> =>
      getDeviceReciept({ id: deviceId }, userData).catch(() => null),
  );
  const announce = useEffectEvent(onFetched);
  useEffect(() => {
    if (!isLoading) return undefined;
    return whenAnswered(fetchReceipt(id), (stored) => {
      const receipt = stored?.imageBase64 && { base64: stored.imageBase64, extension: stored.extension };
      setResult(receipt || 'failed');
      if (receipt) announce(receipt);
    });
  }, [id, isLoading]);

  const hasFailed = result === 'failed';
  // Clearing the result makes `isLoading` true again, and that reruns the effect, which asks anew.
  return { receipt: hasFailed ? undefined : result, isLoading, hasFailed, retry: () => setResult(undefined) };
}
