import { useCallback, useEffect, useState } from 'react';
import type { StorageKey } from '@/config/storageKeys';
import { whenAnswered } from '../helpers/whenAnswered';
import { getValue, onValueStored, storeValue } from './storedValues';

/** A stored text that follows every `storeValue`; `initialValue` stands until it has been read. */
export function useAsyncStorage(
  key: StorageKey,
  initialValue: string | null = null,
): [string | null, (value: string | null) => Promise<void>] {
  const [value, setValue] = useState(initialValue);

  useEffect(() => {
    const drop = whenAnswered(getValue(key), setValue, (error) =>
      console.error(`Could not read ${key}:`, error),
    );
    const stopListening = onValueStored(key, (stored) => {
      drop();
      setValue(stored);
    });
    return () => {
      drop();
      stopListening();
    };
  }, [key]);

  return [value, useCallback((next) => storeValue(key, next), [key])];
}
