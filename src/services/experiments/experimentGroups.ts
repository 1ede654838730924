/*
 * Keeps the install's experiment groups in step with the gateway and reports each newly joined one
 * to analytics. Stored groups enter the state first; a refresh then compares the gateway's answer
 * with them, and a change goes through the store to an effect that saves it.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { storageKeys } from '@/config/storageKeys';
import { analytics } from '../analytics/analytics';
import type { AnalyticsEvent } from '../analytics/events';
import { type AppStore, storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { ignore } from '../helpers/ignore';
import { isListOf, isString } from '../helpers/json';
import { makeQueue } from '../helpers/queue';
import { getJson } from '../storage/storedJson';
import { storeValue } from '../storage/storedValues';
import type { AppState, Effect } from '../store/appState';
import { experimentsActions } from './experiments';
import { ExperimentGroupsQuery } from './experiments.graphql';

const ExperimentStarted = (groupId: string): AnalyticsEvent => ({
  name: 'Experiment started',
  extras: { Which: groupId },
});

/** The app starts with the groups that it knows; the gateway is asked in the background. */
export async function initializeExperiments(store: AppStore): Promise<void> {
  // Must come before the refresh, or groups known from an earlier run would be reported as started
  // again.
  store.dispatch(experimentsActions.initializeExperimentGroups(await readGroups()));
  if (store.getState().registration.registered) void refreshInBackground();
}

/** Groups that can't be read count as none: the gateway names them again. */
const readGroups = (): Promise<string[]> =>
  getJson(storageKeys.experimentGroupIds, isListOf(isString), []).catch(() => []);

const inTurn = makeQueue();

/** A start that takes over an earlier app's registration asks twice: the second answer brings nothing new. */
const refreshInBackground = () =>
  inTurn(async () => {
    // The state is read inside the queued work, so a second refresh sees the groups that the first
    // one set.
    const { dispatch, getState } = await storePromise;
    await refreshGroups(dispatch, getState());
  }).catch(ignore);

export async function refreshGroups(dispatch: Dispatch, { experiments }: AppState): Promise<void> {
  const groups = await getExperimentGroups();
  // With a known and a and b named, only b has started. No answer gives an empty list.
  const started = groups?.filter((group) => !experiments.groupIds.includes(group)) ?? [];
  for (const group of started) analytics.trackEvent(ExperimentStarted(group));
  // Without a new group the state stays as it is, even if the gateway names fewer: a and b remain
  // when only a is named.
  if (groups && started.length > 0) dispatch(experimentsActions.setExperimentGroups(groups));
}

async function getExperimentGroups(): Promise<string[] | undefined> {
  const client = await clientPromise;
  const { data } = await client.query({
    query: ExperimentGroupsQuery,
    context: { realm: 'appInstall' },
    fetchPolicy: 'no-cache',
  });
  // Entries without an id are dropped, while a missing list stays undefined and so differs from an
  // empty one.
  return data?.experimentGroups?.flatMap(({ groupId }) => groupId ?? []);
}

const onGroupsUpdated: Effect = async (_, action, { experiments }) => {
  // Only groups from the gateway are written; those just read from storage need no second write.
  if (!experimentsActions.setExperimentGroups.match(action)) return;
  await storeValue(storageKeys.experimentGroupIds, JSON.stringify(experiments.groupIds));
  await analytics.updateProperties();
};

const onAppInstallRegistered: Effect = async (_, { type }) => {
  if (type === 'REGISTRATION/REGISTER_APP_INSTALL') void refreshInBackground();
};

export const experimentsSideEffects = [onGroupsUpdated, onAppInstallRegistered];
