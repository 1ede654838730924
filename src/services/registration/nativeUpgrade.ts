/*
 * Reads a registration left by a native build and feeds it into the store through the same two
 * actions that a fresh registration and a sign-in use. A mark decides whether there is anything to
 * do, and it is set last, after storage has been checked. An interruption before that point
 * therefore leads to another attempt at the next call, and the storage check keeps that attempt
 * from replacing tokens that are already there.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { LegacyUpgradeInfo } from '@/platform/legacyUpgradeInfo';
import type { RegisterAppInstall, RegisterUser } from './registrationActions';
import { isRegistered } from './registrationStorage';
import { getSecureToken } from './secureTokens';
import { isTakenOver, markTakenOver, takeOverMarks } from './takeOverMarks';

const required = [
  'appInstallId',
  'lineNumber',
  'appBrandingKey',
  'appBrandingName',
  'featureSetId',
  'featureSetKey',
  'featureSetName',
  'accessToken',
  'refreshToken',
] as const;
const optional = [
  'fcmToken',
  'apnsId',
  'analyticsId',
  'userId',
  'userEmail',
  'isUserVerified',
  'isUserWhitelisted',
] as const;

type NativeRegistration = Record<(typeof required)[number], string> &
  Partial<Record<(typeof optional)[number], string>>;

/** The registration that an earlier native build of this app left on the phone, until it is taken over. */
async function shouldNativeUpgradeAppInstall(): Promise<NativeRegistration | null> {
  if (await isTakenOver(takeOverMarks.nativeBuild)) return null;
  // The values are read side by side. An empty text becomes undefined, so it counts as absent for
  // required and optional names alike.
  const entries = await Promise.all(
    [...required, ...optional].map(async (name) => [name, (await LegacyUpgradeInfo[name]()) || undefined]),
  );
  const native: Partial<NativeRegistration> = Object.fromEntries(entries);
  // One push token of either kind is enough, since a phone has the one of its platform. A single
  // absent required value discards the whole registration.
  const isComplete = required.every((name) => native[name]) && (native.fcmToken || native.apnsId);
  return isComplete ? (native as NativeRegistration) : null;
}

/** Goes on with the registration of an earlier native build, once, and without asking the gateway. */
export async function nativeUpgrade(dispatch: Dispatch): Promise<void> {
  const native = await shouldNativeUpgradeAppInstall();
  if (!native) return;
  // One that was interrupted is repeated, but not over a stored registration: its tokens may be newer by now.
  if (!(await isStored(native))) takeOver(native, dispatch);
  // Storage is asked again instead of relying on the dispatches. If the id or a token didn't
  // arrive, the mark stays unset and the next call tries again.
  if (await isStored(native)) await markTakenOver(takeOverMarks.nativeBuild);
}

/**
 * The user's refresh token counts just when the registration has an email; otherwise a plain true
 * takes its place in the list.
 */
async function isStored({ appInstallId, userEmail }: NativeRegistration): Promise<boolean> {
  const parts = await Promise.all([
    isRegistered(appInstallId),
    getSecureToken('APP_REFRESH_TOKEN'),
    userEmail ? getSecureToken('USER_REFRESH_TOKEN') : true,
  ]);
  return parts.every(Boolean);
}

function takeOver(native: NativeRegistration, dispatch: Dispatch): void {
  // The native build left one pair of tokens, so the install and the user both start from it.
  const tokens = { access: native.accessToken, refresh: native.refreshToken };
  dispatch<RegisterAppInstall>({
    type: 'REGISTRATION/REGISTER_APP_INSTALL',
    id: native.appInstallId,
    lineNumber: native.lineNumber,
    friendlyModelName: null,
    appBrandingKey: native.appBrandingKey,
    appBrandingName: native.appBrandingName,
    featureSetId: native.featureSetId,
    featureSetKey: native.featureSetKey,
    featureSetName: native.featureSetName,
    ...tokens,
    fcmToken: native.fcmToken,
    apnsId: native.apnsId,
    fcmTokenUploaded: true,
    apnsTokenUploaded: true,
    isUpgrade: false,
    analyticsId: native.analyticsId,
  });
  // The user follows the install, because a user is stored only under a registered install. Flags
  // arrive as text: 'true' becomes true, and 'false' or an absent value becomes false.
  if (native.userEmail) {
    dispatch<RegisterUser>({
      type: 'REGISTRATION/REGISTER_USER',
      ...tokens,
      email: native.userEmail,
      userId: native.userId ?? '',
      isSignIn: false,
      verified: native.isUserVerified === 'true',
      whitelisted: native.isUserWhitelisted === 'true',
    });
  }
}
