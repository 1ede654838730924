/*
 * Computes the registration state from each action, without side effects. The state is nobody, an
 * install, or an install with a user, and a user never exists without an install. Actions that
 * need a registration and find none return the state unchanged, so late answers after a sign-out
 * can't bring one back by halves. Only INITIALIZE and REGISTER_APP_INSTALL lead from nobody to a
 * registration.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import type { RegisterAppInstall, RegisterUser, RegistrationAction } from './registrationActions';
import {
  type AppInstallRecord,
  initialState,
  type RegisteredUser,
  type RegistrationState,
} from './registrationState';

export function registrationReducer(
  state: RegistrationState = initialState,
  unknownAction: UnknownAction,
): RegistrationState {
  // The cast is a convenience for the switch: actions from elsewhere in the store arrive too and
  // end in the default branch.
  const action = unknownAction as RegistrationAction;
  switch (action.type) {
    case 'REGISTRATION/INITIALIZE': {
      const { appInstall, user } = action;
      // A user without an install is dropped as well, and so is a consent given earlier.
      if (!appInstall) return initialState;
      return user
        ? { registered: true, level: 'user', appInstall, user }
        : { registered: true, level: 'appInstall', appInstall };
    }
    case 'REGISTRATION/UNREGISTER':
      // Whoever was registered counts as having consented, whatever the flag said. Without a
      // registration the flag keeps its value.
      return state.registered ? { registered: false, consented: true } : state;

    case 'REGISTRATION/CONSENT':
      // Where the tenant doesn't ask, an existing registration ignores the answer. Before
      // registration it is recorded in either case.
      if (state.registered && !whiteLabelConfiguration.gdprConfiguration.enabled) return state;
      return { ...state, consented: action.consented };

    case 'REGISTRATION/REGISTER_APP_INSTALL': {
      const appInstall = appInstallRecord(action);
      // An existing registration keeps its level, user and consent, and only the install is
      // exchanged. A first one starts without a consent flag.
      return state.registered
        ? { ...state, appInstall }
        : { registered: true, level: 'appInstall', appInstall };
    }
    case 'REGISTRATION/REGISTER_USER':
      return state.registered ? { ...state, level: 'user', user: registeredUser(action) } : state;

    case 'REGISTRATION/UPLOAD_PUSH_TOKEN': {
      if (!state.registered) return state;
      // Picks the change by token type: FCM with 'push-2' sets fcmToken to 'push-2' and its flag
      // to true, and leaves the APNs fields alone. A type without an entry gives undefined, hence
      // the check below.
      const uploaded = {
        APNS: { apnsTokenUploaded: true, apnsId: action.token },
        FCM: { fcmTokenUploaded: true, fcmToken: action.token },
      }[action.uploadedPushTokenType];
      return uploaded ? { ...state, appInstall: { ...state.appInstall, ...uploaded } } : state;
    }
    case 'REGISTRATION/UPDATE_APP_INSTALL': {
      if (!state.registered) return state;
      // Named one by one, since spreading the action would put its type and user into the record.
      // Id, push tokens and sdkInfo stay as they were.
      const appInstall: AppInstallRecord = {
        ...state.appInstall,
        featureSetId: action.featureSetId,
        featureSetKey: action.featureSetKey,
        featureSetName: action.featureSetName,
        appBrandingKey: action.appBrandingKey,
        appBrandingName: action.appBrandingName,
        lineNumber: action.lineNumber,
        friendlyModelName: action.friendlyModelName,
      };
      if (state.level === 'appInstall') return { ...state, appInstall };
      // No user in the answer means false, not unchanged: a user verified until now loses both
      // flags.
      const verified = action.user?.verified ?? false;
      const whitelisted = action.user?.whitelisted ?? false;
      return { ...state, appInstall, user: { ...state.user, verified, whitelisted } };
    }
    case 'REGISTRATION/VERIFY_USER': {
      if (!state.registered || state.level !== 'user') return state;
      const { verified, whitelisted } = action;
      return { ...state, user: { ...state.user, verified, whitelisted } };
    }
    default:
      return state;
  }
}

/** Tokens never reach the state: they are read from secure storage. */
const appInstallRecord = (action: RegisterAppInstall): AppInstallRecord => ({
  id: action.id,
  lineNumber: action.lineNumber,
  friendlyModelName: action.friendlyModelName,
  appBrandingKey: action.appBrandingKey,
  appBrandingName: action.appBrandingName,
  featureSetId: action.featureSetId,
  featureSetKey: action.featureSetKey,
  featureSetName: action.featureSetName,
  fcmToken: action.fcmToken,
  apnsId: action.apnsId,
  fcmTokenUploaded: action.fcmTokenUploaded,
  apnsTokenUploaded: action.apnsTokenUploaded,
  sdkInfo: action.sdkInfo,
});

/**
 * Copied field by field, because the action also carries the access and refresh tokens.
 */
const registeredUser = (action: RegisterUser): RegisteredUser => ({
  userId: action.userId,
  email: action.email,
  legacyIntercomIdentifier: action.legacyIntercomIdentifier,
  verified: action.verified,
  whitelisted: action.whitelisted,
});
