import { useCallback, useEffect, useState } from 'react';
import type { StorageKey } from '@/config/storageKeys';
import { getValue, onValueStored, storeValue } from './storedValues';

/** A stored text that follows every `storeValue`; `initialValue` stands until it has been read. */
export function useAsyncStorage(
  key: StorageKey,
  initialValue: string | null = null,
): [string | null, (value: string | null) => Promise<void>] {
  const [value, setValue] = useState(initialValue);

  useEffect(() => {
    let outdated = false;
    const stopListening = onValueStored(key, (stored) => {
      outdated = true;
      setValue(stored);
    });
    getValue(key).then(
      (stored) => {
        if (!outdated) setValue(stored);
      },
      (error) => console.error(`Could not read ${key}:`, error),
    );
    return () => {
      outdated = true;
      stopListening();
    };
  }, [key]);

  return [value, useCallback((next) => storeValue(key, next), [key])];
}
