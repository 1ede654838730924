import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ignore } from '@/services/helpers/ignore';

/**
 * Asks whenever the screen comes to the front, and when `read` changes. Absent until the first answer; a failure
 * leaves the last one.
 */
export function useReadOnFocus<Value>(read: () => Promise<Value>): Value | undefined {
  const [value, setValue] = useState<Value>();
  useFocusEffect(useCallback(() => void read().then(setValue, ignore), [read]));
  return value;
}
