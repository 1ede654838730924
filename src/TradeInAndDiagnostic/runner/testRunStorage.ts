import { type StorageKey, storageKeys } from '@/config/storageKeys';
import { storePromise } from '@/services/appStore';
import { hasFields, isListOf, isNumber, isRecord, isString, parseJson } from '@/services/helpers/json';
import { getJson } from '@/services/storage/storedJson';
import { getValue, storeValue } from '@/services/storage/storedValues';
import { addTestRun, removeTestRun, updateTestRun } from '../testRunsSlice';
import {
  allAre,
  type DiagnosticGroup,
  type DiagnosticsTestRun,
  diagnosticGroups,
  mergeTestResults,
  TestResult,
  type TestResultEntry,
} from './testRun';

const keyOf = (
  base: (typeof storageKeys)['lastTestRun' | 'persistedTestResults'],
  group?: DiagnosticGroup,
): StorageKey => (group ? `${base}-${group.toLowerCase()}` : base);
const runKey = (group?: DiagnosticGroup) => keyOf(storageKeys.lastTestRun, group);
const resultsKey = (group?: DiagnosticGroup) => keyOf(storageKeys.persistedTestResults, group);

const isResultList = isListOf(hasFields({ title: isNumber, result: isString }));

/** A run of a group waits in the store until it has been submitted; all others are persisted at once. */
export async function saveDeviceDiagnosticsTestRun({
  testRun,
  persistImmediately,
}: {
  testRun: DiagnosticsTestRun;
  persistImmediately: boolean;
}): Promise<void> {
  const group = testRun.diagnosticGroup;
  if (!persistImmediately && group) {
    const held = await getTemporaryDeviceDiagnosticTestRun(group);
    (await storePromise).dispatch(held?.testResults.length ? updateTestRun(testRun) : addTestRun(testRun));
    return;
  }
  if (!persistImmediately) {
    console.error(
      '[Diagnostics] Diagnostic group required to put test runs in temporary storage but one was not given. Persisting data instead.',
    );
  }
  await storeValue(runKey(group), JSON.stringify(testRun));
  if (group) await storeValue(storageKeys.diagnosticGroup, group);
  const stored = await getPersistedTestResults(group).catch(() => []);
  const results = stored.length > 0 ? mergeTestResults(stored, testRun.testResults) : testRun.testResults;
  await storeValue(resultsKey(group), JSON.stringify(results));
}

export const getTemporaryDeviceDiagnosticTestRun = async (group: DiagnosticGroup) =>
  (await storePromise).getState().testRuns.testRuns[group];

export async function removeTemporaryDeviceDiagnosticTestRun(group: DiagnosticGroup): Promise<void> {
  (await storePromise).dispatch(removeTestRun(group));
}

/** Leaves the run in the store, too. */
export async function moveTemporaryTestRunToPersistentStorage(group: DiagnosticGroup): Promise<void> {
  const testRun = await getTemporaryDeviceDiagnosticTestRun(group);
  if (testRun) await saveDeviceDiagnosticsTestRun({ testRun, persistImmediately: true });
}

/** A damaged record counts as none: it is only ever overwritten, so it would block every later submission. */
export const getPersistedDeviceDiagnosticsTestRun = (
  group?: DiagnosticGroup,
): Promise<Partial<DiagnosticsTestRun>> => getJson(runKey(group), isRecord, {});

/** Rejects when what is stored is no list of results. */
export async function getPersistedTestResults(group?: DiagnosticGroup): Promise<TestResultEntry[]> {
  const results = parseJson((await getValue(resultsKey(group))) || '[]', isResultList, undefined);
  if (!results) throw new Error('The stored test results are unreadable');
  return results as TestResultEntry[];
}

export const removePersistedTestResults = (group?: DiagnosticGroup) => storeValue(resultsKey(group), null);

/** @offered A group’s results go when it is run again. */
export async function removeAllPersistedGroupTestResults(): Promise<void> {
  await Promise.all(diagnosticGroups.map((group) => removePersistedTestResults(group)));
}

export const haveAllPersistedTestsPassed = async (group?: DiagnosticGroup): Promise<boolean> =>
  allAre(TestResult.PASSED, await getPersistedTestResults(group));

/** @offered The screens judge one group at a time. */
export const haveAllPersistedGroupTestsPassed = async (): Promise<boolean> =>
  (await getPersistedDiagnosticGroupByState(TestResult.PASSED)).length === diagnosticGroups.length;

/** The groups whose every test has this result. */
export async function getPersistedDiagnosticGroupByState(result: TestResult): Promise<DiagnosticGroup[]> {
  const lists = await Promise.all(diagnosticGroups.map((group) => getPersistedTestResults(group)));
  return diagnosticGroups.filter((_, place) => allAre(result, lists[place] ?? []));
}

/** The group that was persisted last; empty when there is none. */
export const getDiagnosticGroupFromAsyncStore = async (): Promise<string> =>
  (await getValue(storageKeys.diagnosticGroup)) ?? '';

export const removeDiagnosticGroupFromAsyncStore = () => storeValue(storageKeys.diagnosticGroup, null);

export async function getLastSessionIdUploadedToWQP(): Promise<number | undefined> {
  const stored = await getValue(storageKeys.lastUploadedSessionId);
  return stored ? Number(stored) : undefined;
}

export const setLastSessionIdUploadedToWQP = (sessionId: number) =>
  storeValue(storageKeys.lastUploadedSessionId, String(sessionId));
