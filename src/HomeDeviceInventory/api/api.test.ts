/*
 * Tests when an access token is refreshed, that a refresh without an answer ends in failure, and
 * how the mock adapter answers. The token tests replace the provider's methods and the clock; the
 * mock test works on an empty object that the adapter turns into a client.
 */
import { identityProviderSdk as sdk } from '@/platform/identityProvider';
import { getOrRefreshAccessToken } from '@/services/account/getOrRefreshAccessToken';
import type { RestClient } from './GetEndpointResponse';
import { initializeMockAdapter } from './mockAdapter';

const tokenWith = (claims: object) => `e30.${btoa(JSON.stringify(claims))}.x`;
/**
 * In seconds, like a token's `exp`; `Date.now` counts milliseconds, hence the factor of 1000
 * below.
 */
const now = 1_800_000_000;

// A token without `exp` counts as lasting, but one that can't be read is refreshed.
test.each([
  ['a second ago', tokenWith({ exp: now - 1 }), true],
  ['in a second', tokenWith({ exp: now + 1 }), false],
  ['never', tokenWith({}), false],
  ['who knows when', 'opaque', true],
])('a token that expires %s', async (_, access_token, isRefreshed) => {
  jest.spyOn(Date, 'now').mockReturnValue(now * 1000);
  jest.spyOn(sdk, 'getAccessToken').mockResolvedValue({ access_token });
  jest
    .spyOn(sdk, 'refreshTokens')
    .mockResolvedValue({ access_token: 'new', id_token: '', refresh_token: '' });
  expect(await getOrRefreshAccessToken()).toBe(isRefreshed ? 'new' : access_token);
});

test('a provider that never answers is given up', async () => {
  jest.spyOn(sdk, 'getAccessToken').mockResolvedValue({ access_token: 'opaque' });
  const { promise, reject } = Promise.withResolvers<never>();
  jest.spyOn(sdk, 'refreshTokens').mockReturnValue(promise);
  // The fake clock must be in place before the call, or the call's time limit would run on real
  // time and the 30 seconds advanced below wouldn't reach it.
  jest.useFakeTimers();
  const failed = jest.fn();
  getOrRefreshAccessToken().catch(failed);
  await jest.advanceTimersByTimeAsync(30_000);
  expect(failed).toHaveBeenCalled();
  reject(new Error('The connection has ended'));
});

test('the mock answers from its samples, and keeps what is posted', async () => {
  const client = {} as RestClient;
  initializeMockAdapter(client);
  const ask = async (method: string, path: string, body?: string) =>
    (await client.send({ method, address: `https://inventory.example/${path}`, body })).body;
  const categories = (await ask('GET', 'categories')) as { categoryId: string; defaults: string }[];
  expect(categories.filter(({ defaults }) => defaults === 'Y').map(({ categoryId }) => categoryId)).toEqual([
    '4',
    '5',
    '6',
    '18',
    '19',
    '21',
  ]);
  expect(await ask('POST', 'devices', '{"name":"TV"}')).toEqual({ name: 'TV' });
  // The id appears only in the list: the answer to the post was the device as sent.
  expect(await ask('GET', 'devices')).toEqual([{ name: 'TV', deviceId: '0' }]);
  expect(await ask('GET', 'contracts/1/deviceSummary')).toEqual({ deviceCount: 1, deviceValue: 200 });
  expect(await ask('GET', 'categories?devmode=Y')).toBeNull();
});
