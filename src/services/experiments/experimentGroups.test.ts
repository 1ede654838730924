/*
 * Compares the groups that the install knows with those that the gateway names, and checks what is
 * reported, kept in the state and stored. The gateway is one mocked query whose answer each case
 * sets.
 */
import type { ApolloClient } from '@apollo/client';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { phone } from '@/platform/phone/phone';
import { makeStore, startStore } from '@/testing/store';
import { analytics } from '../analytics/analytics';
import { provideClient } from '../client/client';
import { sleep } from '../helpers/sleep';
import { refreshGroups } from './experimentGroups';
import { experimentsActions } from './experiments';

const gateway = jest.fn().mockResolvedValue({});
provideClient({ query: gateway } as unknown as ApolloClient);

// Columns: known groups, groups named by the gateway, groups reported as started, groups kept.
// With a and b known and only a named, nothing starts and both stay; a new group named twice is
// reported and kept twice.
test.each([
  ['fewer groups', ['a', 'b'], ['a'], [], ['a', 'b']],
  ['another group', ['a'], ['b'], ['b'], ['b']],
  ['the first groups', [], ['a', 'b'], ['a', 'b'], ['a', 'b']],
  ['a new group named twice', ['a'], ['c', 'c'], ['c', 'c'], ['c', 'c']],
  ['no group', ['a'], [], [], ['a']],
  ['no answer', ['a'], null, [], ['a']],
])('%s', async (_, known, named, started, kept) => {
  const store = await makeStore();
  store.dispatch({ type: 'REGISTRATION/INITIALIZE', appInstall: { id: 'install' } });
  // Gives work that the dispatch set off time to end before the groups are set and events are
  // counted.
  await sleep(20);
  store.dispatch(experimentsActions.setExperimentGroups(known));
  const trackEvent = jest.spyOn(analytics, 'trackEvent').mockImplementation(() => undefined);
  // A null list stands for a gateway that gave no answer.
  gateway.mockResolvedValue({ data: { experimentGroups: named?.map((groupId) => ({ groupId })) ?? null } });

  await refreshGroups(store.dispatch, store.getState());
  expect(trackEvent.mock.calls).toEqual(
    started.map((group) => [{ name: 'Experiment started', extras: { Which: group } }]),
  );
  expect(store.getState().experiments.groupIds).toEqual(kept);
  // Storage agrees even where the refresh changed nothing, because setting the known groups stored
  // them already.
  expect(JSON.parse((await keyValueStore.getItem(storageKeys.experimentGroupIds)) ?? '')).toEqual(kept);
  trackEvent.mockRestore();
});

test('a start that takes over an earlier app’s registration reports a group once', async () => {
  const text = 'of the earlier app';
  phone.leaveBehind({
    appInstallId: text,
    lineNumber: text,
    appBrandingKey: text,
    appBrandingName: text,
    featureSetId: text,
    featureSetKey: text,
    featureSetName: text,
    accessToken: text,
    refreshToken: text,
    fcmToken: text,
  });
  const trackEvent = jest.spyOn(analytics, 'trackEvent');
  gateway.mockResolvedValue({ data: { experimentGroups: [{ groupId: 'x' }] } });
  await startStore();
  // Time for both background refreshes; the second must find "x" in the state and stay silent.
  await sleep(50);
  expect(trackEvent.mock.calls.filter(([{ name }]) => name === 'Experiment started')).toHaveLength(1);
});
