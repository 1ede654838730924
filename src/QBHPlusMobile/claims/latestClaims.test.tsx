// @tenant home

import type { ApolloClient } from '@apollo/client';
import { drawHook, leaveAndReturn, openApp, screen, servers, startApp, waitFor } from '@/testing/app';
import { getCachedClaimInfo } from './claimInfo';
import { filterOldClaims } from './filterOldClaims';
import { claimsQuery } from './latestClaims.graphql';
import { useLatestClaims } from './useLatestClaims';

/**
 * Only whether the two times are equal matters to the refresh: the same time on both sides means
 * no change, Monday in the cache against Tuesday on the server means newer claims.
 */
const monday = '2026-03-02T08:00:00Z';
const tuesday = '2026-03-03T08:00:00Z';

/**
 * Lacks an incidentId, which answer() adds for each claim it makes.
 */
const claim = {
  __typename: 'HomeClaim',
  additionalDetails: null,
  appointmentDate: null,
  appointmentTimeslot: null,
  status: 'open',
  lastUpdate: monday,
  statusMessage: null,
  serviceProvider: null,
};
/**
 * Serves both as the servers' answer and as the cache's content. Without incident ids the list of
 * claims is empty, not null.
 */
const answer = (claimsLastUpdatedAt: string | null, ...incidentIds: string[]) => ({
  appInstall: {
    __typename: 'AppInstall',
    user: {
      __typename: 'User',
      id: 'hana',
      claimsLastUpdatedAt,
      claims: incidentIds.map((incidentId) => ({ ...claim, incidentId })),
    },
  },
});

/**
 * Read anew at every request, so a test can reassign it between two openings and the next request
 * gets the new state.
 */
let server: { updatedAt: string | null; areClaimsDown?: boolean };
let client: ApolloClient;

const askTime = 'getClaimsLastUpdatedAt';
const askClaims = 'getClaims';

/**
 * The pattern matches both claim operations and leaves out whatever else the app requests while it
 * starts. The order of the requests is kept.
 */
const asked = () => servers.requests.map(({ operation }) => operation).filter((name) => /Claims/.test(name));

/**
 * Leaves the features as they are, or sets homeFeature to null to take the home product away. The
 * ids come from a function because the hook's result changes after drawing.
 */
async function openDashboard(hasHome = true) {
  const features = hasHome ? {} : { homeFeature: null };
  const { result, unmount } = await drawHook(useLatestClaims, { features });
  const shown = () => result.current.map(({ incidentId }) => incidentId);
  return { shown, unmount };
}

beforeEach(async () => {
  ({ client } = await startApp({ registered: true }));
  const claims = () => ({ data: answer(server.updatedAt, 'new') });
  servers.answer(askTime, claims);
  servers.answer(askClaims, () => (server.areClaimsDown ? { errors: [{ message: 'Down' }] } : claims()));
});

// Each row gives the cached time, the server's state, the claims expected and the requests in
// order. “old” can come only from the cache and “new” only from the server. With Monday cached and
// Tuesday on the server both requests go out; with Monday on both sides the first one is enough.
test.each<
  [string, { cached?: string | null; updatedAt: string | null; areClaimsDown?: boolean }, string[], string[]]
>([
  ['nothing cached', { updatedAt: monday }, ['new'], [askTime, askClaims]],
  ['the server without a time', { cached: monday, updatedAt: null }, ['old'], [askTime]],
  ['no change', { cached: monday, updatedAt: monday }, ['old'], [askTime]],
  ['a change', { cached: monday, updatedAt: tuesday }, ['new'], [askTime, askClaims]],
  [
    'claims that fail',
    { cached: monday, updatedAt: tuesday, areClaimsDown: true },
    ['old'],
    [askTime, askClaims],
  ],
])('with %s', async (_, { cached, ...state }, expected, requests) => {
  server = state;
  if (cached) client.writeQuery({ query: claimsQuery, data: answer(cached, 'old') as never });
  const { shown } = await openDashboard();
  // List and requests are awaited as a pair: where “old” stays, it shows before the requests are
  // through, so the list alone would prove too little.
  await waitFor(() => expect([shown(), asked()]).toEqual([expected, requests]));
});

// The failed attempt must not leave Tuesday as the time of the old list. Otherwise the second
// opening would find equal times and keep “old” for good.
test('claims that could not be fetched are asked for the next time', async () => {
  client.writeQuery({ query: claimsQuery, data: answer(monday, 'old') as never });
  server = { updatedAt: tuesday, areClaimsDown: true };
  const { unmount } = await openDashboard();
  await waitFor(() => expect(asked()).toContain(askClaims));
  await unmount();
  server = { updatedAt: tuesday };
  const { shown } = await openDashboard();
  await waitFor(() => expect(shown()).toEqual(['new']));
});

test('a claim that was filed elsewhere is there when the user comes back', async () => {
  client.writeQuery({ query: claimsQuery, data: answer(monday, 'old') as never });
  server = { updatedAt: monday };
  const { shown } = await openDashboard();
  await waitFor(() => expect(shown()).toEqual(['old']));
  server = { updatedAt: tuesday };
  await leaveAndReturn();
  await waitFor(() => expect(shown()).toEqual(['new']));
});

// A null time from the server settles that there are no claims: isKnown turns from false to true
// with an empty list, and the full query is not sent.
test('that there are none is known at the next opening', async () => {
  server = { updatedAt: null };
  expect((await getCachedClaimInfo()).isKnown).toBe(false);
  await openDashboard();
  await waitFor(async () => expect(await getCachedClaimInfo()).toMatchObject({ isKnown: true, claims: [] }));
  expect(asked()).toEqual([askTime]);
});

test('without the home product nobody asks for claims', async () => {
  const { shown } = await openDashboard(false);
  expect([shown(), asked()]).toEqual([[], []]);
});

// From 3 March 9:00 to 10 March 8:00 there are six whole days, which is below 7; from 8:00 there
// are exactly seven, which is not. A date in the future gives a negative number and passes. “soon”
// and null give NaN, and NaN < 7 is false.
test.each([
  ['2026-03-03T09:00:00', true],
  ['2026-03-03T08:00:00', false],
  ['2026-04-01T08:00:00', true],
  ['soon', false],
  [null, false],
])('a claim last changed at %s shows on 10 March at 8: %s', (lastUpdate, isShown) => {
  expect(filterOldClaims([{ lastUpdate }], new Date('2026-03-10T08:00:00'))).toHaveLength(isShown ? 1 : 0);
});

test('a claim without number and status, and a gap beside it, leave the dashboard standing', async () => {
  const { appInstall } = answer(tuesday);
  // The present moment, since a claim that last changed a week ago or earlier would not be shown.
  const lastUpdate = new Date().toISOString();
  const claims = [null, { ...claim, incidentId: null, status: null, lastUpdate }];
  const user = { ...appInstall.user, claims };
  servers.answer(askTime, { data: answer(tuesday) });
  servers.answer(askClaims, { data: { appInstall: { ...appInstall, user } } });
  await openApp();
  expect(screen.getByText('CLAIM')).toBeOnTheScreen();
  expect(screen.getByText('Your request has been received and is being processed.')).toBeOnTheScreen();
});
