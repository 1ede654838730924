import type { Dispatch } from '@reduxjs/toolkit';
import { RNBugTrackerDataProvider } from '@/platform/crashReporter';
import { type AppInstallInfo, getAppInstall, refreshAppInstallInfo } from '../features/features';
import { makeQueue } from '../helpers/queue';
import { isRegistered, storeForNativePart } from './registrationStorage';
import { attempt, type SdkStarters, type StartedInstall, startSdks } from './startSteps';

const inTurn = makeQueue();

/**
 * What the gateway says about the install now. One request after the other: the client joins equal ones, and the
 * answer about an earlier install would count for the new one.
 */
export function refreshInstall(): Promise<AppInstallInfo | undefined> {
  return inTurn(async () => {
    // Without an answer there is nothing new, and the cache may still tell of an earlier install.
    const isRefreshed = await attempt('refresh of the install', refreshAppInstallInfo);
    const install = isRefreshed && (await attempt('answer about the install', getAppInstall));
    return install || undefined;
  });
}

export const setFirebaseCustomData = () =>
  attempt('keys of the crash reporter', async () => {
    if (await storeForNativePart()) await RNBugTrackerDataProvider.setCustomKeys();
  });

/** False when the registration has ended meanwhile. */
async function refreshFeaturesAndAppInstallInfo(dispatch: Dispatch, id: string): Promise<boolean> {
  const refreshed = await refreshInstall();
  if (!(await isRegistered(id))) return false;
  if (refreshed) dispatch({ type: 'REGISTRATION/UPDATE_APP_INSTALL', ...refreshed });
  return true;
}

/** What runs in the background of a registered install whose user has consented. */
export async function initializeLibraries(
  dispatch: Dispatch,
  install: StartedInstall,
  starters: SdkStarters,
): Promise<void> {
  if (!(await refreshFeaturesAndAppInstallInfo(dispatch, install.id))) return;
  await setFirebaseCustomData();
  await startSdks(starters.atStart, install);
}
