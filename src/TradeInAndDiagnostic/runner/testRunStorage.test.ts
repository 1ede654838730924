/*
 * Checks the questions asked across all groups' persisted results, and that clearing them spares
 * the certification's. Each test writes one-entry result lists straight to storage, bypassing the
 * save function, and then calls the storage functions.
 */
import { storageKeys } from '@/config/storageKeys';
import { storeValue } from '@/services/storage/storedValues';
import { startApp } from '@/testing/app';
import { HardwareTest } from '../hardwareTests';
import { type DiagnosticGroup, diagnosticGroups, TestResult } from './testRun';
import {
  haveAllPersistedGroupTestsPassed,
  haveAllPersistedTestsPassed,
  removeAllPersistedGroupTestResults,
} from './testRunStorage';

/**
 * The bare key holds the certification's results; a group adds its name in lower case, such as
 * "-audio". This must match how the storage functions build their keys.
 */
const key = storageKeys.persistedTestResults;
const store = (result: TestResult, group?: DiagnosticGroup) =>
  storeValue(
    group ? `${key}-${group.toLowerCase()}` : key,
    JSON.stringify([{ title: HardwareTest.WIFI, result }]),
  );

beforeEach(async () => {
  await startApp({ registered: true });
});

test('all groups have passed only once the last one has run, and nothing of it was skipped', async () => {
  const [last, ...others] = diagnosticGroups;
  for (const group of others) await store(TestResult.PASSED, group);
  // The last group has no results yet, and an empty list never counts as passed.
  expect(await haveAllPersistedGroupTestsPassed()).toBe(false);
  await store(TestResult.SKIPPED, last);
  expect(await haveAllPersistedGroupTestsPassed()).toBe(false);
  await store(TestResult.PASSED, last);
  expect(await haveAllPersistedGroupTestsPassed()).toBe(true);
});

test('removing the groups’ results leaves those of the certification', async () => {
  // The undefined entry stores the certification's results beside those of the groups.
  for (const group of [undefined, ...diagnosticGroups]) await store(TestResult.PASSED, group);
  await removeAllPersistedGroupTestResults();
  expect(await Promise.all(diagnosticGroups.map(haveAllPersistedTestsPassed))).not.toContain(true);
  expect(await haveAllPersistedTestsPassed()).toBe(true);
});
