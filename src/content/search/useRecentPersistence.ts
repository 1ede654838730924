/*
 * Keeps a short stored list of recent searches and opened articles, and mirrors it in component
 * state. The first read, the additions and the purge share one module-level queue, because an
 * addition reads the list, changes it and writes it back.
 */
import { useEffect, useState } from 'react';
import type { ContentItem } from '@/config/contentItem';
import { storageKeys } from '@/config/storageKeys';
import { ignore } from '@/services/helpers/ignore';
import { hasFields, isListOf, isString } from '@/services/helpers/json';
import { makeQueue } from '@/services/helpers/queue';
import { getJson } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';

export interface RecentSearchEntry {
  type: 'Query' | 'Article';
  title: string;
  /** An article's. */
  item?: ContentItem;
}

const MOST_ENTRIES = 8;
const key = storageKeys.recentContentSearches;
const inTurn = makeQueue();

const areEntries = isListOf(hasFields({ type: isString, title: isString }));
/**
 * A failed read gives an empty list. Only the type and title are checked to be strings; the cast
 * covers the rest.
 */
const readEntries = async () => (await getJson(key, areEntries, []).catch(() => [])) as RecentSearchEntry[];

/** What the user has searched and opened, newest first. The list changes only once storage has. */
export function useRecentPersistence() {
  const [recentResults, setRecentResults] = useState<readonly RecentSearchEntry[]>([]);
  useEffect(() => {
    void inTurn(readEntries).then(setRecentResults);
  }, []);

  return {
    recentResults,
    addToRecentResults: (entry: RecentSearchEntry) =>
      inTurn(async () => {
        // The title alone identifies an entry: an article titled like a stored query replaces that
        // query and moves to the front.
        const others = (await readEntries()).filter(({ title }) => title !== entry.title);
        const entries = [entry, ...others].slice(0, MOST_ENTRIES);
        await storeValue(key, JSON.stringify(entries));
        setRecentResults(entries);
      }).catch(ignore),
    purgeRecentResults: () => inTurn(() => storeValue(key, null)).then(() => setRecentResults([]), ignore),
  };
}
