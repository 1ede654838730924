/*
 * Runs what follows a launch and an answer to the consent question. Both paths stop while consents
 * are missing and otherwise lead to initializeLibraries, which refreshes the install and starts
 * the SDKs. A launch first moves old tokens into secure storage and looks up a legacy device id; a
 * consent first settles the analytics choice. The order of the steps matters, as later ones use
 * what earlier ones stored.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { isIOSSDKServerEnabled } from '@/config/buildSwitches';
import { storageKeys as keys } from '@/config/storageKeys';
import { appState } from '@/platform/appState';
import { keyValueStore } from '@/platform/keyValueStore';
import { analytics } from '../analytics/analytics';
import { storePromise } from '../appStore';
import { getCarrier } from '../carrier';
import { clientPromise } from '../client/client';
import { consentsMissing, initializeAfterConsent } from '../consent/consents';
import { deleteUserIdentification, getUserIdentification } from '../consent/userIdentification';
import { firstScreenShown } from '../navigation/firstScreenShown';
import { refreshTokens } from '../okta';
import type { ActionOf } from './registrationActions';
import { ApplicationLaunchedEvent } from './registrationEvents';
import type { AppInstallRecord, RegistrationState } from './registrationState';
import { inTurn, updateStored } from './registrationStorage';
import { countTokenWrites, getSecureToken, setSecureToken, tokenKeys } from './secureTokens';
import { initializeLibraries } from './startRegistered';
import { attempt, type SdkStarters } from './startSteps';

export async function handleInitialize(
  dispatch: Dispatch,
  { appInstall, user }: ActionOf<'REGISTRATION/INITIALIZE'>,
  starters: SdkStarters,
): Promise<void> {
  if (appInstall) {
    // Comes first, since later steps may need the tokens.
    await attempt('move of the tokens', migrateTokensToSecureStorage);
    // Ends the whole launch, including the launch event and the clean-up below. Once the user
    // answers, handleConsent starts the libraries. A phone without an install isn't stopped here.
    if (await consentsMissing()) return;
    // Nobody waits for what follows: it mustn't hold up the first screen. A start in the background draws none.
    if (appState.current() === 'active') await firstScreenShown();
    const { id, lineNumber } = appInstall;
    const legacyDeviceId = await getLegacyDeviceId(appInstall);
    await initializeLibraries(dispatch, { id, lineNumber, legacyDeviceId }, starters);
  }
  await attempt('analytics', analytics.updateProperties);
  analytics.trackEvent(ApplicationLaunchedEvent());

  if (appInstall && user) {
    await attempt('sign-in tokens', async () => {
      if ((await getCarrier()).registration.authProvider === 'okta') await refreshTokens();
    });
  }
  await attempt('leftover repair identification', async () => {
    const identification = await getUserIdentification();
    // Looks at the store now, not at the action: a registration may have come since the launch,
    // and its identification must stay.
    const store = await storePromise;
    if (identification && !store.getState().registration.registered) await deleteUserIdentification();
  });
}

/** Earlier versions of the app kept the tokens in plain storage. */
async function migrateTokensToSecureStorage(): Promise<void> {
  // Each token takes its own turn in the queue, so other storage work can run between two of them.
  await Promise.all(
    tokenKeys.map((key) =>
      inTurn(async () => {
        // Read before the first await, to notice any write during the reads. If it was 4 and a
        // sign-out makes it 5, the plain token is outdated: it is removed without being stored.
        const writes = countTokenWrites(key);
        const plain = await keyValueStore.getItem(key);
        if (!plain) return;
        const isMissing = !(await getSecureToken(key));
        // A sign-out or a sign-in that came meanwhile has the last word.
        if (isMissing && countTokenWrites(key) === writes) await setSecureToken(key, plain);
        // Only after the secure write: if that throws, the plain copy survives for the next start.
        await keyValueStore.removeItem(key);
      }),
    ),
  );
}

async function getLegacyDeviceId({ id, lineNumber, sdkInfo }: AppInstallRecord): Promise<string | undefined> {
  // A known id is used again. With the build switch on, none is created, and the result may be
  // undefined.
  if (sdkInfo?.deviceId || isIOSSDKServerEnabled) return sdkInfo?.deviceId;
  return attempt('legacy device', async () => {
    const { createLegacyDevice, getLegacyAttributes } = await import('./legacyDevice');
    const attributes = await getLegacyAttributes({ lineNumber, userLanguage: 'en-US' });
    const device = attributes && (await createLegacyDevice(await clientPromise, attributes));
    if (!device) return undefined;
    // Dropped if the install is no longer the stored one. The id is returned even so, and
    // initializeLibraries checks the registration again before it starts anything.
    await updateStored(id, {
      [keys.legacyDeviceId]: device.legacyDeviceId,
      [keys.legacyApiKey]: device.legacyApiKey,
    });
    return device.legacyDeviceId;
  });
}

export async function handleConsent(
  dispatch: Dispatch,
  { consented, isReconsent }: ActionOf<'REGISTRATION/CONSENT'>,
  registration: RegistrationState,
  starters: SdkStarters,
): Promise<void> {
  if (await consentsMissing()) {
    console.error('REGISTRATION/CONSENT was dispatched but not everything consented to');
    return;
  }
  await attempt('native part', initializeAfterConsent);
  // The answer decides only about tracking: after a no, the libraries of a registered install
  // still start below. A renewed consent keeps the distinct id. This precedes the update of the
  // properties, so that the choice is already in force.
  await attempt('analytics consent', () => {
    if (!consented) return analytics.optOutTracking();
    return isReconsent ? analytics.optInTrackingWithSameDistinctID() : analytics.optInTracking();
  });
  await attempt('analytics', analytics.updateProperties);
  // Consent usually precedes the registration, and then there is no install to start anything for.
  if (!registration.registered) return;
  const { id, lineNumber, sdkInfo } = registration.appInstall;
  // Passes on a legacy device id only if the state has one; unlike a launch, it doesn't create a
  // device.
  await initializeLibraries(dispatch, { id, lineNumber, legacyDeviceId: sdkInfo?.deviceId }, starters);
}
