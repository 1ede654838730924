/*
 * Checks that the cache of gateway answers outlives a restart, that unreadable text is dropped,
 * and that overlapping answers neither erase each other nor pile up. A second `PersistedCache`
 * plays the next start: it learns of the first one's answers only through the key-value store,
 * which is emptied before each test.
 */
import { gql } from '@apollo/client';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { PersistedCache } from './PersistedCache';

/**
 * This query and the next ask for different fields of one device without an id. Apollo Client
 * keeps such a thing inside its parent and, unless told to merge, replaces it as a whole.
 */
const lineNumber = gql`query { appInstall { consumerDevice { lineNumber } } }`;
const modelName = gql`query { appInstall { consumerDevice { buildType { friendlyModelName } } } }`;
const policy = gql`query { enrollmentStatus { ... on Enrolled { policy { ... on StandardPolicy { benefits { id } } } } } }`;
const enrollment = gql`query { enrollmentStatus { __typename } }`;

const phone = { __typename: 'ConsumerDevice', lineNumber: '2025550143' };
const model = { __typename: 'BuildType', friendlyModelName: 'Nova 9' };

beforeEach(() => keyValueStore.clear());

test('the next start finds the answers of the last one', async () => {
  jest.useFakeTimers();
  new PersistedCache().writeQuery({
    query: lineNumber,
    data: { appInstall: { __typename: 'AppInstall', consumerDevice: phone } },
  });
  // A write is stored only after 1000 ms of quiet. The async variant also lets the promises of the
  // storage run.
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  const next = new PersistedCache();
  await next.restoreStored();
  expect(next.readQuery({ query: lineNumber })).toMatchObject({ appInstall: { consumerDevice: phone } });
});

// Text that breaks off, valid JSON that isn't a record, and a record whose entry isn't one: each
// must leave the cache empty and remove the stored text.
test.each(['{"ROOT_QUERY":{"app', 'null', '[]', '"text"', '{"ROOT_QUERY":7}'])(
  'an unreadable stored cache is dropped: %s',
  async (stored) => {
    await keyValueStore.setItem(storageKeys.gatewayCache, stored);
    const cache = new PersistedCache();
    await cache.restoreStored();
    expect(cache.extract()).toEqual({});
    expect(await keyValueStore.getItem(storageKeys.gatewayCache)).toBeNull();
  },
);

test('queries for different fields of a thing without an id keep each other’s answers', () => {
  const cache = new PersistedCache();
  const appInstall = (consumerDevice: object) => ({
    appInstall: { __typename: 'AppInstall', consumerDevice },
  });
  cache.writeQuery({ query: lineNumber, data: appInstall(phone) });
  cache.writeQuery({
    query: modelName,
    data: appInstall({ __typename: 'ConsumerDevice', buildType: model }),
  });
  expect(cache.readQuery({ query: lineNumber })).toEqual(appInstall(phone));

  const enrolled = {
    enrollmentStatus: { __typename: 'Enrolled', policy: { __typename: 'StandardPolicy', benefits: [] } },
  };
  cache.writeQuery({ query: policy, data: enrolled });
  // The type is still 'Enrolled', so the policy must survive an answer that doesn't mention it.
  // With 'NotEnrolled' below, the old fields must go, or the policy would outlive the enrollment.
  cache.writeQuery({ query: enrollment, data: { enrollmentStatus: { __typename: 'Enrolled' } } });
  expect(cache.readQuery({ query: policy })).toEqual(enrolled);
  cache.writeQuery({ query: enrollment, data: { enrollmentStatus: { __typename: 'NotEnrolled' } } });
  expect(cache.readQuery({ query: policy })).toEqual({ enrollmentStatus: { __typename: 'NotEnrolled' } });
});

test('what no answer names any more isn’t kept', async () => {
  const user = gql`query { appInstall { user { id } } }`;
  jest.useFakeTimers();
  const cache = new PersistedCache();
  // Both users are cached under their own ids. The second answer points `appInstall` at
  // 'present-user', so nothing leads to 'earlier-user' any more and the collection before storing
  // removes it.
  for (const id of ['earlier-user', 'present-user']) {
    const appInstall = { __typename: 'AppInstall', user: { __typename: 'User', id } };
    cache.writeQuery({ query: user, data: { appInstall } });
  }
  await jest.advanceTimersByTimeAsync(1000);
  jest.useRealTimers();
  const stored = await keyValueStore.getItem(storageKeys.gatewayCache);
  expect(stored).toContain('present-user');
  expect(stored).not.toContain('earlier-user');
});
