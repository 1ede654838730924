import { CombinedGraphQLErrors } from '@apollo/client';
import { useQuery } from '@apollo/client/react';
import { useCallback, useState } from 'react';
import { type Features, noFeatures } from '@/config/features/featureTypes';
import { storePromise } from '../appStore';
import { clientPromise } from '../client/client';
import { parseWhenLoaded, useParsed } from './featureParser';
import { featuresQuery, getAppInstallInfoQuery } from './features.graphql';

const context = { realm: 'appInstall' } as const;

/** What the server switched on for this install; nothing while it isn't registered. */
export async function getFeatures(): Promise<Features> {
  const store = await storePromise;
  if (!store.getState().registration.registered) return noFeatures;
  const client = await clientPromise;
  const answer = await unlessRefused(
    client.query({ query: featuresQuery, context, fetchPolicy: 'cache-first' }),
  );
  return answer?.featureConfiguration ? parseWhenLoaded(answer.featureConfiguration) : noFeatures;
}

/** The same for a screen, which is drawn again when the server's answer changes. */
export function useFeatures(): Features {
  return useFeaturesQuery(true);
}

/** The same for a screen that decides when to ask: the function that asks, and the features. */
export function useLazyFeatures(): [ask: () => void, features: Features] {
  const [isAsked, setAsked] = useState(false);
  const ask = useCallback(() => setAsked(true), []);
  return [ask, useFeaturesQuery(isAsked)];
}

function useFeaturesQuery(isAsked: boolean): Features {
  // While the gateway is asked again, the features that are known stay on.
  const { data, error } = useQuery(featuresQuery, { context, fetchPolicy: 'cache-first', skip: !isAsked });
  return useParsed(error ? undefined : data?.featureConfiguration) ?? noFeatures;
}

/** The install as the gateway last described it; null while the cache holds no description. */
export async function getAppInstall() {
  const client = await clientPromise;
  const data = client.readQuery({ query: getAppInstallInfoQuery });
  if (!data?.appInstall) return null;
  const { appBranding, featureSet, consumerDevice, user } = data.appInstall;
  return {
    appBrandingKey: appBranding.key,
    appBrandingName: appBranding.name,
    featureSetId: featureSet.id,
    featureSetKey: featureSet.key,
    featureSetName: featureSet.name,
    lineNumber: consumerDevice.lineNumber,
    friendlyModelName: consumerDevice.buildType?.friendlyModelName ?? null,
    featureConfiguration: data.featureConfiguration,
    user: user && { verified: user.emailVerified ?? false, whitelisted: user.whitelisted ?? false },
  };
}

export type AppInstallInfo = NonNullable<Awaited<ReturnType<typeof getAppInstall>>>;

/** Asks the gateway anew for the install and its features; says whether both came. */
export async function refreshAppInstallInfo(): Promise<boolean> {
  const client = await clientPromise;
  const answer = await unlessRefused(
    client.query({ query: getAppInstallInfoQuery, context, fetchPolicy: 'network-only' }),
  );
  return Boolean(answer?.appInstall && answer.featureConfiguration);
}

/** An answer with errors counts as none. A request that fails altogether stays a failure. */
async function unlessRefused<Data>(request: Promise<{ data?: Data }>): Promise<Data | undefined> {
  try {
    return (await request).data;
  } catch (error) {
    if (CombinedGraphQLErrors.is(error)) return undefined;
    throw error;
  }
}
