/*
 * Holds the recent search terms in component state and writes each change to async storage as a
 * JSON list. What was stored is read when the hook mounts, with an empty list as the fallback, and
 * failed reads or writes are ignored.
 */
import { useEffect, useState } from 'react';
import { storageKeys } from '@/config/storageKeys';
import { ignore } from '@/services/helpers/ignore';
import { isListOf, isString, parseJson } from '@/services/helpers/json';
import { useAsyncStorage } from '../asyncStorage';

const key = storageKeys.deviceSearchHistory;

/** The three latest terms that led to a device, newest first. */
export function useRecentContentSearch() {
  const storage = useAsyncStorage();
  const [recentSearches, setRecentSearches] = useState<string[]>([]);

  useEffect(() => {
    const getHistory = async () => parseJson(await storage.getItem(key), isListOf(isString), []);
    getHistory().then(setRecentSearches, ignore);
  }, [storage]);

  function keep(terms: string[]) {
    setRecentSearches(terms);
    storage.setItem(key, JSON.stringify(terms)).catch(ignore);
  }

  return {
    recentSearches,
    addSearchItem(term: string) {
      const isKnown = recentSearches.some((recent) => recent.toLowerCase() === term.toLowerCase());
      // A known term, in whatever letter case, changes neither list nor order. Otherwise two old
      // terms stay behind the new one: D added to [C, B, A] gives [D, C, B].
      if (!isKnown) keep([term, ...recentSearches.slice(0, 2)]);
    },
    clearSearchHistory: () => keep([]),
  };
}
