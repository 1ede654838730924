/*
 * Ties each registration action to the work that follows it outside the reducer: writing to
 * storage, analytics, and starting or ending SDKs. Every entry takes all actions and picks its own
 * by type, through the wrapper at the end. Writes to an existing registration name the install
 * they belong to, so they are dropped if another one has taken its place by the time their turn
 * comes.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { storageKeys as keys } from '@/config/storageKeys';
import { clearYorvaneCustomerInfoCache } from '../account/customerInfo';
import { analytics } from '../analytics/analytics';
import type { AppState, Effect } from '../store/appState';
import { begunEnding, isSigningOut, runEnding } from './ending';
import { handleAppInstallInit, handleUserInit } from './registerEffects';
import type { ActionOf, RegistrationAction } from './registrationActions';
import { UserSignedOutEvent } from './registrationEvents';
import { clearLocalStorage, clearStoredInstall, refreshedValues, updateStored } from './registrationStorage';
import { handleConsent, handleInitialize } from './startEffects';
import type { SdkStarters } from './startSteps';

/** What follows the actions of the registration: it is kept on the phone, and the SDKs start. */
export const registrationEffects = (starters: SdkStarters): readonly Effect[] => [
  on('REGISTRATION/INITIALIZE', (dispatch, action) => handleInitialize(dispatch, action, starters)),
  handleDeactivate,
  on('REGISTRATION/CONSENT', (dispatch, action, { registration }) =>
    handleConsent(dispatch, action, registration, starters),
  ),
  on('REGISTRATION/REGISTER_APP_INSTALL', (_, action) => handleAppInstallInit(action, starters)),
  handleAppInstallUpdate,
  handleUploadPushToken,
  on('REGISTRATION/REGISTER_USER', (_, action, { registration }) => handleUserInit(action, registration)),
  handleVerification,
  handleRegistrationCleanup,
];

const handleDeactivate = on('REGISTRATION/UNREGISTER', async () => {
  // Must come before the clearing, which opts the Mixpanel tracker out.
  analytics.trackEvent(UserSignedOutEvent());
  // No await may stand before this. clearLocalStorage starts removing the tokens in the same
  // synchronous run as the call, so a registration that follows writes its own tokens after that
  // removal, not before it.
  await Promise.all([
    clearLocalStorage(),
    // At once, as the first run asks for it.
    clearYorvaneCustomerInfoCache(),
    // A sign-out runs the teardown itself.
    isSigningOut() || runEnding('unregister', tearDown),
  ]);
});

/**
 * A null line number removes the stored one, while a null model name leaves it. Without a user in
 * the action, the stored flags stay as they are.
 */
const handleAppInstallUpdate = on('REGISTRATION/UPDATE_APP_INSTALL', async (_, action, { registration }) => {
  if (!registration.registered) return;
  await updateStored(registration.appInstall.id, {
    ...refreshedValues(action),
    ...(action.user && userFlags(action.user)),
  });
});

/**
 * The values come from the state, not from the action, so this relies on getting the state after
 * the reducer has run. With an FCM token 'push-2' it writes 'push-2' and 'true'; an apnsId that is
 * still undefined leaves its key alone.
 */
const handleUploadPushToken = on('REGISTRATION/UPLOAD_PUSH_TOKEN', async (_, __, { registration }) => {
  if (!registration.registered) return;
  const { id, fcmToken, apnsId, fcmTokenUploaded, apnsTokenUploaded } = registration.appInstall;
  await updateStored(id, {
    [keys.fcmToken]: fcmToken,
    [keys.apnsId]: apnsId,
    [keys.fcmTokenUploaded]: fcmTokenUploaded,
    [keys.apnsTokenUploaded]: apnsTokenUploaded,
  });
});

const handleVerification = on('REGISTRATION/VERIFY_USER', async (_, action, { registration }) => {
  if (registration.registered) await updateStored(registration.appInstall.id, userFlags(action));
  await analytics.updateProperties();
});

/** A sign-in has failed, which withdraws nobody's consent to analytics: the same user tries again. */
const handleRegistrationCleanup = on('REGISTRATION/CLEANUP_APP_INSTALL', clearStoredInstall);

/**
 * The mark is written before the work begins, so that an ending cut short leaves a trace;
 * storeAppInstall removes it for a new registration.
 */
async function tearDown(): Promise<void> {
  await begunEnding.write('unregister');
  await (await import('./endRegistration')).forgetUser();
}

/**
 * Null and undefined become false, because the storage would remove the key for null and skip it
 * for undefined, which would leave an old true in place.
 */
const userFlags = (user: { verified?: boolean | null; whitelisted?: boolean | null }) => ({
  [keys.isVerified]: Boolean(user.verified),
  [keys.isWhitelisted]: Boolean(user.whitelisted),
});

/**
 * Has to stay a hoisted function declaration: the constants above call it while the module loads,
 * and a const down here would throw at that point.
 */
function on<Type extends RegistrationAction['type']>(
  type: Type,
  effect: (dispatch: Dispatch, action: ActionOf<Type>, state: AppState) => Promise<unknown>,
): Effect {
  return async (dispatch, action, state) => {
    if (action.type === type) await effect(dispatch, action as ActionOf<Type>, state);
  };
}
