/*
 * Runs the feature readers against a real Apollo client and cache; only the link is replaced. Each
 * request passes its operation name to the `gateway` mock, and what the mock returns becomes the
 * answer, or the failure when it is an `Error`. The client, the mock and the `registration` object
 * are shared by the tests, so they are put back before each one. As the cache is real, counting
 * the mock's calls tells an answer read from the cache from one that was fetched.
 */
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Kind } from 'graphql';
import type { PropsWithChildren } from 'react';
import { delay, of, throwError } from 'rxjs';
import { type FeatureSet, noFeatures } from '@/config/features/featureTypes';
import { type AppStore, provideStore } from '../appStore';
import { provideClient } from '../client/client';
import { typePolicies } from '../client/typePolicies';
import { getAppInstall, getFeatures, refreshAppInstallInfo, useFeatures, useLazyFeatures } from './features';
import { FEATURE_CONFIGURATION_FRAGMENT, featuresQuery } from './features.graphql';

const appInstall = {
  __typename: 'AppInstall',
  appBranding: { __typename: 'AppBranding', key: 'plimsa', name: 'Plimsa' },
  consumerDevice: { __typename: 'ConsumerDevice', lineNumber: '2025550102', buildType: null },
  featureSet: { __typename: 'FeatureSet', id: '7', key: 'home', name: 'Home' },
  user: null,
};

/** An answer in which only these features are on. */
function featureConfiguration(nodes: { [Node in keyof FeatureSet]?: object }) {
  // The names come from the fragment's own text, so a field added there is answered here too.
  // Apollo's cache needs a value for each field a query selects, if only null; a missing one would
  // leave the cached answer incomplete.
  const [fragment] = FEATURE_CONFIGURATION_FRAGMENT.definitions;
  if (fragment?.kind !== Kind.FRAGMENT_DEFINITION) throw new Error('The fragment is gone.');
  const [root] = fragment.selectionSet.selections;
  const names = root?.kind === Kind.FIELD ? root.selectionSet?.selections : undefined;
  // With `nps`, each selected name starts as null, and the spread of `nodes` then puts an object
  // in place of `npsV1` alone.
  const off = names?.map((node) => [node.kind === Kind.FIELD ? node.name.value : '', null]) ?? [];
  return { __typename: 'FeatureConfiguration', ...Object.fromEntries(off), ...nodes };
}

const nps = { npsV1: { __typename: 'NpsV1', id: 'nps' } };
const lock = { deviceLockV1: { __typename: 'DeviceLockV1', id: 'lock' } };

const gateway = jest.fn<object, [operation: string]>();
const client = new ApolloClient({
  cache: new InMemoryCache({ typePolicies }),
  link: new ApolloLink(({ operationName = '' }) => {
    // The mock is asked at the time of the request, so a new return value counts from the next
    // request on. An object arrives 5 ms later, which leaves a screen time to be drawn without it.
    const answer = gateway(operationName);
    return answer instanceof Error ? throwError(() => answer) : of(answer).pipe(delay(5));
  }),
});
/**
 * `getState` hands out this same object at each call, so a test changes what `getFeatures` sees by
 * setting the field.
 */
const registration = { registered: true };
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={client}>{children}</ApolloProvider>
);

beforeAll(() => {
  provideClient(client);
  provideStore({ getState: () => ({ registration }) } as AppStore);
});

beforeEach(async () => {
  // An answer left from an earlier test would satisfy `cache-first`, and the gateway would not be
  // called.
  await client.clearStore();
  gateway.mockReset();
  registration.registered = true;
});

test('an install that isn’t registered has no features and asks for none', async () => {
  registration.registered = false;
  expect(await getFeatures()).toBe(noFeatures);
  expect(gateway).not.toHaveBeenCalled();
});

test('a refresh reaches an open screen, and later readers ask no more', async () => {
  gateway.mockReturnValue({ data: { featureConfiguration: featureConfiguration(nps) } });
  const { result } = await renderHook(useFeatures, { wrapper });
  await waitFor(() => expect(result.current).toEqual({ ...noFeatures, isNPSFeatureEnabled: true }));

  // The refresh sends another query, but its answer updates the cached `featureConfiguration` that
  // the screen's query watches. There `npsV1` is null again, so one feature goes off as the other
  // comes on.
  gateway.mockReturnValue({ data: { appInstall, featureConfiguration: featureConfiguration(lock) } });
  await act(async () => expect(await refreshAppInstallInfo()).toBe(true));
  await waitFor(() => expect(result.current).toEqual({ ...noFeatures, isDeviceLockFeatureEnabled: true }));
  // By identity: both readers get one parsed object for the same cached answer.
  expect(await getFeatures()).toBe(result.current);
  expect(await getAppInstall()).toMatchObject({ appBrandingKey: 'plimsa', featureSetId: '7', user: null });
  expect(gateway.mock.calls.flat()).toEqual(['getFeatureConfiguration', 'getAppInstallInfo']);
});

test('features stay on while the gateway is asked again', async () => {
  const answer = { data: { featureConfiguration: featureConfiguration(nps) } };
  gateway.mockReturnValue(answer);
  const seen: boolean[] = [];
  await renderHook(() => seen.push(useFeatures().isNPSFeatureEnabled), { wrapper });
  await waitFor(() => expect(seen.at(-1)).toBe(true));
  // Forgets the drawings from before the first answer, in which the feature was still off.
  seen.length = 0;
  await act(async () => client.refetchQueries({ include: [featuresQuery] }));
  expect(gateway).toHaveBeenCalledTimes(2);
  expect(seen).not.toContain(false);
});

test('a screen gets a support line from abroad, once what reads it has been loaded', async () => {
  const config = { __typename: 'LiveHelpV1Config', phoneNumber: '+64 9 555 0142' };
  const liveHelpV1 = { __typename: 'LiveHelpV1', id: 'help', config };
  gateway.mockReturnValue({ data: { featureConfiguration: featureConfiguration({ liveHelpV1 }) } });
  const { result } = await renderHook(useFeatures, { wrapper });
  // The spaces of the number are dropped on the way: '+64 9 555 0142' ends up in the link as
  // '+6495550142'.
  await waitFor(() => expect(result.current.liveHelpFeature?.phoneNumber.uri).toBe('tel:+6495550142'));
});

test('a screen can wait before it asks', async () => {
  gateway.mockReturnValue({ data: { featureConfiguration: featureConfiguration(nps) } });
  const { result } = await renderHook(useLazyFeatures, { wrapper });
  expect(gateway).not.toHaveBeenCalled();
  await act(async () => result.current[0]());
  await waitFor(() => expect(result.current[1].isNPSFeatureEnabled).toBe(true));
});

test('the install’s description never comes from the network by itself', async () => {
  // `getAppInstall` only reads the cache, which is empty here.
  expect(await getAppInstall()).toBeNull();
  expect(gateway).not.toHaveBeenCalled();
});

test('an answer with errors switches everything off; a failed request is the caller’s', async () => {
  // Errors in an answer reject the query with `CombinedGraphQLErrors`, which `unlessRefused` turns
  // into undefined for both callers.
  gateway.mockReturnValue({ data: null, errors: [{ message: 'Not now' }] });
  expect(await getFeatures()).toBe(noFeatures);
  expect(await refreshAppInstallInfo()).toBe(false);

  // Half an answer is not enough: a refresh says true only when the install and its features both
  // came.
  gateway.mockReturnValue({ data: { appInstall, featureConfiguration: null } });
  expect(await refreshAppInstallInfo()).toBe(false);

  // This error comes from the link, not from an answer, so `unlessRefused` throws it on.
  gateway.mockReturnValue(new Error('offline'));
  await expect(refreshAppInstallInfo()).rejects.toThrow('offline');
});
