/*
 * Carries out what follows when an install or a user is registered: storing tokens and details,
 * starting SDKs, then reporting to analytics. Storage comes first in both flows, since the later
 * steps build on it. Steps wrapped in attempt are named for the case that they fail. Because these
 * flows wait on storage and the network, the registration can end meanwhile, which is why the
 * install is checked again before anything is reported about it.
 */
import { storageKeys as keys } from '@/config/storageKeys';
import { analytics } from '../analytics/analytics';
import { initializeIntercom } from '../analytics/initializeIntercom';
import { setCarrierIdFromAppBrandingKey } from '../carrier';
import type { AppInstallInfo } from '../features/features';
import type { RegisterAppInstall, RegisterUser } from './registrationActions';
import { UserRegisteredEvent, UserSignedInEvent, UserUpgradedFromQB2Event } from './registrationEvents';
import type { RegistrationState } from './registrationState';
import { isRegistered, storeAppInstall, updateStored } from './registrationStorage';
import { keepSecureToken } from './secureTokens';
import { refreshInstall, setFirebaseCustomData } from './startRegistered';
import { attempt, type SdkStarters, startSdks } from './startSteps';

/** The first step runs inside the dispatch: whoever asks the gateway next finds the tokens. */
export async function handleAppInstallInit(action: RegisterAppInstall, starters: SdkStarters): Promise<void> {
  const { id, lineNumber, sdkInfo, analyticsId, isUpgrade } = action;
  // Started but not yet awaited, so the carrier below is set in the same synchronous run instead
  // of after the storage has finished.
  const stored = attempt('storage of the install', () =>
    Promise.all([
      keepSecureToken('APP_ACCESS_TOKEN', action.access),
      keepSecureToken('APP_REFRESH_TOKEN', action.refresh),
      storeAppInstall(action),
    ]),
  );
  setCarrierIdFromAppBrandingKey(action.appBrandingKey);
  await stored;

  // Needs the stored access token, hence its place after the wait. Its result feeds the feature
  // flag below and may be undefined.
  const install = await refreshInstall();
  await setFirebaseCustomData();
  await storeFeatures(id, install);
  await startSdks(starters.afterRegistration, { id, lineNumber, legacyDeviceId: sdkInfo?.deviceId });

  // The steps above take time. If this id has been unregistered or replaced by now, the event
  // would be credited to the wrong install.
  if (!(await isRegistered(id))) return;
  // The known identity is taken on before properties and events are sent, so that they land under
  // it.
  if (analyticsId) await attempt('analytics identity', analytics.optInTrackingWithSameDistinctID);
  await attempt('analytics', analytics.updateProperties);
  analytics.trackEvent(isUpgrade ? UserUpgradedFromQB2Event() : UserRegisteredEvent());
}

/** Analytics reports the user's role in the household from this. */
function storeFeatures(id: string, install?: AppInstallInfo): Promise<void> {
  const canInviteOthers = install?.featureConfiguration?.accountSharingV1?.config?.canInviteOthers;
  // An absent install or setting is written as null rather than skipped, so an earlier value isn't
  // left standing as if it were current.
  return updateStored(id, { [keys.ACCOUNT_SHARING_CAN_INVITE_OTHERS_KEY]: canInviteOthers ?? null });
}

export async function handleUserInit(action: RegisterUser, registration: RegistrationState): Promise<void> {
  // The registration may have ended while the user signed in.
  if (!registration.registered) return;
  // The id ties the user's details to the install that was registered when the action was handled.
  const { id } = registration.appInstall;
  const { email, userId, legacyIntercomIdentifier } = action;
  await attempt('storage of the user', () =>
    Promise.all([
      keepSecureToken('USER_ACCESS_TOKEN', action.access),
      keepSecureToken('USER_REFRESH_TOKEN', action.refresh),
      updateStored(id, {
        [keys.userEmail]: email,
        [keys.userId]: userId,
        [keys.isVerified]: action.verified,
        [keys.isWhitelisted]: action.whitelisted,
        [keys.legacyIntercomIdentifier]: legacyIntercomIdentifier ?? undefined,
      }),
    ]),
  );
  await attempt('chat', () => initializeIntercom({ step: 'user', userId, legacyIntercomIdentifier }));
  await attempt('analytics', analytics.updateProperties);
  // Any user action that is not a sign-in counts as a registration, including the one dispatched
  // when a native build's registration is taken over.
  analytics.trackEvent(action.isSignIn ? UserSignedInEvent() : UserRegisteredEvent());
}
