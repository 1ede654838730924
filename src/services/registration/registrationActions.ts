/*
 * Defines the actions through which registration state changes, and builds the one that follows a
 * gateway answer. The action types extend the stored records with what the effects need once, such
 * as tokens and the kind of registration. The literal in the type field tells the union's members
 * apart, so checking it gives access to that member's fields.
 */
import type { AppInstallRecord, LegacySdkInfo, RegisteredUser } from './registrationState';

type PushTokenType = 'APNS' | 'FCM';

/**
 * The tokens travel in the action and are not part of AppInstallRecord; the effects put them in
 * secure storage.
 */
export type RegisterAppInstall = AppInstallRecord & {
  type: 'REGISTRATION/REGISTER_APP_INSTALL';
  access: string;
  refresh: string;
  isUpgrade: boolean;
  /** The identity under which product analytics knows this phone already. */
  analyticsId?: string;
};

/**
 * Has the same token fields as an install, but these are stored under the user's own keys.
 * isSignIn decides which analytics event is sent.
 */
export type RegisterUser = RegisteredUser & {
  type: 'REGISTRATION/REGISTER_USER';
  access: string;
  refresh: string;
  lineNumber?: string | null;
  isSignIn: boolean;
};

/**
 * The details of an install that may change after registration. The id is not among them, so an
 * update describes the current install and can't switch to another.
 */
type RefreshedFields =
  | 'appBrandingKey'
  | 'appBrandingName'
  | 'featureSetId'
  | 'featureSetKey'
  | 'featureSetName'
  | 'lineNumber'
  | 'friendlyModelName';

type UpdateAppInstall = Pick<AppInstallRecord, RefreshedFields> & {
  type: 'REGISTRATION/UPDATE_APP_INSTALL';
  featureConfiguration?: unknown;
  /**
   * Null when there is no user to update. Within a user, each flag may be absent or null, which is
   * different from a definite false.
   */
  user: { verified?: boolean | null; whitelisted?: boolean | null } | null;
};

export type RegistrationAction =
  | { type: 'REGISTRATION/INITIALIZE'; appInstall?: AppInstallRecord; user?: RegisteredUser }
  | { type: 'REGISTRATION/UNREGISTER' }
  | { type: 'REGISTRATION/CONSENT'; consented: boolean; isReconsent: boolean }
  | RegisterAppInstall
  | RegisterUser
  | { type: 'REGISTRATION/UPLOAD_PUSH_TOKEN'; uploadedPushTokenType: PushTokenType; token: string }
  | UpdateAppInstall
  | { type: 'REGISTRATION/VERIFY_USER'; verified: boolean; whitelisted: boolean }
  /** Removes what a failed sign-in has stored; the slice stays as it is. */
  | { type: 'REGISTRATION/CLEANUP_APP_INSTALL' };

/**
 * Picks one member of the union by its literal: ActionOf<'REGISTRATION/VERIFY_USER'> is the action
 * with verified and whitelisted. A text that is no action type is rejected by the compiler.
 */
export type ActionOf<Type extends RegistrationAction['type']> = Extract<RegistrationAction, { type: Type }>;

/** The gateway's answer to every mutation that creates an app install. */
export interface AppInstallResponse {
  appInstall: {
    id: string;
    appBranding: { key: string; name: string };
    consumerDevice: {
      /**
       * The gateway may know no number for the install, and the null is passed on to the store as
       * it is.
       */
      lineNumber: string | null;
      buildType: { friendlyModelName: string | null } | null;
    };
    featureSet: { id: string; key: string; name: string };
  };
  appTokenResponse: { accessToken: string; refreshToken: string };
}

/**
 * Flattens the nested answer into the flat record that the store keeps. It has no side effects,
 * and the caller has to make sure that there is an answer. Flags and SDK identity come from the
 * caller because the shared answer doesn't contain them.
 */
export function makeRegisterAppInstallAction({
  response: { appInstall, appTokenResponse },
  uploadedPushTokens,
  isUpgrade,
  sdkInfo,
}: {
  response: AppInstallResponse;
  /** The push token that went with the request. */
  uploadedPushTokens: { fcmId?: string; apnsId?: string };
  isUpgrade: boolean;
  sdkInfo?: LegacySdkInfo;
}): RegisterAppInstall {
  const { id, appBranding, consumerDevice, featureSet } = appInstall;
  const { fcmId, apnsId } = uploadedPushTokens;
  // A token that went with the request counts as uploaded: with { apnsId: 'push' } the APNS flag
  // is true and the FCM flag false. Without a token both are false, so a later upload is still
  // due. An absent buildType gives a null model name.
  return {
    type: 'REGISTRATION/REGISTER_APP_INSTALL',
    id,
    lineNumber: consumerDevice.lineNumber,
    friendlyModelName: consumerDevice.buildType?.friendlyModelName ?? null,
    appBrandingKey: appBranding.key,
    appBrandingName: appBranding.name,
    featureSetId: featureSet.id,
    featureSetKey: featureSet.key,
    featureSetName: featureSet.name,
    access: appTokenResponse.accessToken,
    refresh: appTokenResponse.refreshToken,
    fcmToken: fcmId,
    apnsId,
    fcmTokenUploaded: Boolean(fcmId),
    apnsTokenUploaded: Boolean(apnsId),
    isUpgrade,
    sdkInfo,
  };
}
