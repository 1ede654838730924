/*
 * Asks the gateway whether this version of the app needs an update and keeps the answer as React
 * state. A check runs on mounting and again when the registration changes to a registered one;
 * failed requests are ignored, leaving the previous state. Answers are reduced to complete updates
 * of two kinds before they reach the caller. The hook also records, once per install's storage,
 * when the backup widget became available.
 */
import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useCallback, useEffect, useState } from 'react';
import { IGNORE_APP_UPDATE } from '@/config/environment';
import { deviceInfo } from '@/platform/deviceInfo';
import { operatingSystem } from '@/platform/operatingSystem';
import { useAppSelector } from '@/services/appStore';
import { ignore } from '@/services/helpers/ignore';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';
import { StorageAndTimestampFeatureAnnouncementWidgetPersistence } from '@/services/storage/widgetAnnouncement';
import { minimumVersionQuery } from './updates.graphql';

export interface AppUpdate {
  id: string;
  /** The server's own words. */
  message: string;
  upgradeType: 'restricted' | 'recommended';
}

/** The update that the gateway asks for, judged at the start and whenever the registration changes. */
export function useAppUpdate(ignoreUpdate = IGNORE_APP_UPDATE): AppUpdate | undefined {
  const client = useApolloClient();
  const registration = useAppSelector((state) => state.registration);
  const [update, setUpdate] = useState<AppUpdate>();

  // Stable for as long as the client is, so the effects below don't ask again on every render.
  const check = useCallback(() => {
    askForUpdate(client).then(
      (answer) => answer && setUpdate((shown) => (shown && isSame(shown, answer) ? shown : answer)),
      ignore,
    );
  }, [client]);

  useEffect(check, [check]);
  // The dependency is the whole registration object, so a new one triggers a check even if
  // registered was already true. An install registered at mounting passes through both effects.
  useEffect(() => {
    if (registration.registered) check();
  }, [registration, check]);

  useEffect(() => {
    startWidgetAnnouncement().catch(ignore);
  }, []);

  // The flag withholds the result only; the hooks above must run on every render either way.
  return ignoreUpdate ? undefined : update;
}

async function askForUpdate(client: ApolloClient): Promise<AppUpdate | undefined> {
  // The client's first request is costly, and would hold up the screen.
  await firstScreenShown();
  // 'network-only' skips the cached answer, which could predate a change of registration or of the
  // required version.
  const { data } = await client.query({
    query: minimumVersionQuery,
    variables: {
      input: {
        appVersion: deviceInfo.getVersion(),
        osVersion: deviceInfo.getSystemVersion(),
        platform: operatingSystem,
      },
    },
    context: { realm: 'appInstall' },
    fetchPolicy: 'network-only',
  });
  const { id, message, upgradeType } = data?.minimumVersion ?? {};
  // An empty string counts as missing too, so an alert without text is never shown.
  if (!id || !message || !upgradeType) return undefined;
  // Only the exact word 'restricted' forces an update; an unfamiliar type such as 'nice-to-have'
  // becomes a recommendation that can be dismissed.
  return { id, message, upgradeType: upgradeType === 'restricted' ? 'restricted' : 'recommended' };
}

/** An update that is already on the screen isn't shown a second time on top of it. */
const isSame = (one: AppUpdate, other: AppUpdate) =>
  one.id === other.id && one.message === other.message && one.upgradeType === other.upgradeType;

async function startWidgetAnnouncement(): Promise<void> {
  const announcement = StorageAndTimestampFeatureAnnouncementWidgetPersistence();
  // The first timestamp has to stay, so later starts leave here without writing.
  if ((await announcement.getWidgetAddedTimestamp()) !== undefined) return;
  await announcement.setWidgetAddedTimestamp(Date.now());
}
