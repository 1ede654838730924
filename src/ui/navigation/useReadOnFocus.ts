import { useEffect, useReducer, useState } from 'react';
import { whenAnswered } from '@/services/helpers/whenAnswered';
import { useHold } from '../loading/Together';
import { useFrontEffect } from './useFrontEffect';

interface Reading<Value> {
  /** Absent until the first answer; a failure leaves the last one. */
  value?: Value;
  status: 'asking' | 'answered' | 'failed';
}

/** Asks whenever the screen comes to the front, and when `read` changes. */
export function useLoadOnFocus<Value>(read: () => Promise<Value>) {
  const [reading, setReading] = useState<Reading<Value>>({ status: 'asking' });
  const [times, ask] = useReducer((count: number) => count + 1, 0);
  useFrontEffect(ask);
  useEffect(() => {
    if (times === 0) return undefined;
    setReading((last) => (last.status === 'failed' ? { ...last, status: 'asking' } : last));
    return whenAnswered(
      read(),
      (value) => setReading({ value, status: 'answered' }),
      () => setReading((last) => ({ ...last, status: 'failed' })),
    );
  }, [read, times]);
  useHold(reading.status === 'asking' && reading.value === undefined);
  return { ...reading, ask };
}

/** Only the answer, for what has nothing to say of a failure. */
export const useReadOnFocus = <Value>(read: () => Promise<Value>): Value | undefined =>
  useLoadOnFocus(read).value;
