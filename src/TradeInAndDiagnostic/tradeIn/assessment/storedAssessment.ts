/*
 * Keeps the assessment in storage under two keys: the last run as it came, and a list of results
 * that retakes update item by item. The first run saved fills the list, and later ones replace the
 * matching entries. The verdict is read from the list, the session id from the last run. Removing
 * both makes the next run count as a first one again.
 */
import { storageKeys } from '@/config/storageKeys';
import type { HardwareTestItem, HardwareTestRunResult } from '@/platform/hardwareTests';
import { hasFields, isListOf, isNumber, isString, parseJson } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { ResultCode } from '../../hardwareTests';

const isItemList = isListOf(hasFields({ id: isNumber, type: isNumber, resultCode: isNumber }));

/** The first run's results with those of later retakes. Rejects when what is stored is unreadable. */
export async function getPersistedHardwareTestResults(): Promise<HardwareTestItem[]> {
  // Nothing stored reads as an empty list, while content of the wrong shape gives undefined. That
  // keeps "no results yet" apart from "unreadable", which throws.
  const items = parseJson((await getValue(storageKeys.persistedTestResults)) ?? '[]', isItemList, undefined);
  if (!items) throw new Error('The stored assessment is unreadable');
  return items;
}

const savePersistedHardwareTestResults = (items: readonly HardwareTestItem[]) =>
  storeValue(storageKeys.persistedTestResults, JSON.stringify(items));

/** Questions and tests share their ids. */
const isSameItem = (one: HardwareTestItem, other: HardwareTestItem) =>
  one.type === other.type && one.id === other.id;

/** The list keeps its length and order. */
const updatePersistedHardwareTestResults = (stored: HardwareTestItem[], retaken: HardwareTestItem[]) =>
  savePersistedHardwareTestResults(
    stored.map((item) => retaken.find((other) => isSameItem(other, item)) ?? item),
  );

/**
 * Say the list holds test 0 passed and test 1 failed, and a retake brings test 1 passed: the list
 * then has both passed. A retaken item with no stored counterpart is left out. If the stored list
 * is unreadable this rejects, with the last run already written.
 */
export async function saveDeviceHardwareTestRun(run: HardwareTestRunResult): Promise<void> {
  await storeValue(storageKeys.lastTestRun, JSON.stringify(run));
  const stored = await getPersistedHardwareTestResults();
  if (stored.length > 0) await updatePersistedHardwareTestResults(stored, run.results);
  else await savePersistedHardwareTestResults(run.results);
}

export async function getPersistedSessionId(): Promise<number | undefined> {
  // The run holds its session id as a string, while callers get a number. Without a readable run
  // the answer is undefined.
  const run = await getJson(storageKeys.lastTestRun, hasFields({ sessionId: isString }), undefined);
  return run && Number(run.sessionId);
}

/**
 * A skipped test is no failed one. Without any results nothing has passed.
 * @offered No screen asks.
 */
export async function haveAllPersistedHardwareTestsPassed(): Promise<boolean> {
  const items = await getPersistedHardwareTestResults();
  // The length is checked first because `every` is true for an empty list.
  return items.length > 0 && items.every(({ resultCode }) => resultCode !== ResultCode.FAILED);
}

export async function removePersistedTestResults(): Promise<void> {
  await storeValue(storageKeys.persistedTestResults, null);
  await storeValue(storageKeys.lastTestRun, null);
}
