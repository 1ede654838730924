/*
 * Checks the registration reducer mainly through a table: each row gives an action, its fields,
 * the state before and the state expected after. Rows are built from a few shared states, and
 * naming the same one twice also demands that the reducer hands back the very same object. Two
 * separate tests cover a tenant that asks for consent and the making of the action from a gateway
 * answer.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type AppInstallResponse, makeRegisterAppInstallAction } from './registrationActions';
import { registrationReducer } from './registrationReducer';
import type { AppInstallRecord, RegistrationState } from './registrationState';

/**
 * Leaves out apnsId and sdkInfo. The reducer sets them to undefined, which toEqual treats as
 * absent; toStrictEqual would fail here.
 */
const appInstall: AppInstallRecord = {
  id: 'install-1',
  lineNumber: '2025550143',
  friendlyModelName: 'Phone 9',
  appBrandingKey: 'korvel',
  appBrandingName: 'Korvel',
  featureSetId: 'set-1',
  featureSetKey: 'basic',
  featureSetName: 'Basic',
  fcmToken: 'push-1',
  fcmTokenUploaded: false,
  apnsTokenUploaded: false,
};
const user = { userId: 'user-1', email: 'cora@example.com', verified: false, whitelisted: false };
/**
 * Both nullable fields are null, so the rows show that null replaces the old value in the state.
 * Id and push tokens are left out, as an update has to keep them.
 */
const refreshed = {
  lineNumber: null,
  friendlyModelName: null,
  appBrandingKey: 'other',
  appBrandingName: 'Other',
  featureSetId: 'set-2',
  featureSetKey: 'full',
  featureSetName: 'Full',
};
/**
 * Differs only in the id, which is enough to show that the record was replaced.
 */
const newInstall = { ...appInstall, id: 'install-2' };

const nobody: RegistrationState = { registered: false, consented: false };
const install: RegistrationState = { registered: true, level: 'appInstall', appInstall };
const signedIn: RegistrationState = { registered: true, level: 'user', appInstall, user };

/**
 * Adds the prefix and casts, so that rows can hold partial actions and a push type the reducer
 * doesn't handle, such as 'PIGEON'.
 */
const reduce = (state: RegistrationState | undefined, type: string, fields: object = {}) =>
  registrationReducer(state, { type: `REGISTRATION/${type}`, ...fields } as UnknownAction);

// The registering rows carry access and refresh, which the expected states lack: toEqual fails on
// extra defined fields, so a token that slipped into the state would show. The third row has a
// user without an install, which counts as no registration.
test.each<[string, object, RegistrationState, RegistrationState]>([
  ['INITIALIZE', { appInstall }, signedIn, install],
  ['INITIALIZE', { appInstall, user }, nobody, signedIn],
  ['INITIALIZE', { user }, signedIn, nobody],
  ['UNREGISTER', {}, signedIn, { registered: false, consented: true }],
  ['UNREGISTER', {}, nobody, nobody],
  ['CONSENT', { consented: true }, nobody, { registered: false, consented: true }],
  ['CONSENT', { consented: true }, install, install],
  [
    'REGISTER_APP_INSTALL',
    { ...newInstall, access: 'a', refresh: 'r' },
    nobody,
    { ...install, appInstall: newInstall },
  ],
  [
    'REGISTER_APP_INSTALL',
    { ...newInstall, access: 'a', refresh: 'r' },
    signedIn,
    { ...signedIn, appInstall: newInstall },
  ],
  ['REGISTER_USER', { ...user, access: 'a', refresh: 'r' }, install, signedIn],
  ['REGISTER_USER', { ...user, access: 'a', refresh: 'r' }, nobody, nobody],
  [
    'UPLOAD_PUSH_TOKEN',
    { uploadedPushTokenType: 'FCM', token: 'push-2' },
    install,
    { ...install, appInstall: { ...appInstall, fcmToken: 'push-2', fcmTokenUploaded: true } },
  ],
  [
    'UPLOAD_PUSH_TOKEN',
    { uploadedPushTokenType: 'APNS', token: 'push-3' },
    install,
    { ...install, appInstall: { ...appInstall, apnsId: 'push-3', apnsTokenUploaded: true } },
  ],
  ['UPLOAD_PUSH_TOKEN', { uploadedPushTokenType: 'PIGEON' }, install, install],
  [
    'UPDATE_APP_INSTALL',
    { ...refreshed, user: { verified: true } },
    install,
    { ...install, appInstall: { ...appInstall, ...refreshed } },
  ],
  [
    'UPDATE_APP_INSTALL',
    { ...refreshed, user: { verified: true } },
    signedIn,
    { ...signedIn, appInstall: { ...appInstall, ...refreshed }, user: { ...user, verified: true } },
  ],
  [
    'UPDATE_APP_INSTALL',
    { ...refreshed, user: null },
    { ...signedIn, user: { ...user, verified: true, whitelisted: true } },
    { ...signedIn, appInstall: { ...appInstall, ...refreshed } },
  ],
  ['UPDATE_APP_INSTALL', refreshed, nobody, nobody],
  [
    'VERIFY_USER',
    { verified: true, whitelisted: true },
    signedIn,
    { ...signedIn, user: { ...user, verified: true, whitelisted: true } },
  ],
  ['VERIFY_USER', { verified: true, whitelisted: true }, install, install],
  ['CLEANUP_APP_INSTALL', {}, install, install],
])('%s with %j', (type, fields, from, to) => {
  const next = reduce(from, type, fields);
  expect(next).toEqual(to);
  // Redux subscribers compare by reference, so an ignored action must not produce a copy. For
  // example, UNREGISTER on nobody has to return nobody itself, not an equal object.
  if (to === from) expect(next).toBe(from);
});

test('a tenant that asks for consent keeps the decision of a registered install', () => {
  // The table expects CONSENT on an install to change nothing, which holds only while the tenant
  // doesn't ask. The replaced value lasts until Jest restores it, so rows that need the setting
  // off belong before this test.
  jest.replaceProperty(whiteLabelConfiguration, 'gdprConfiguration', { enabled: true });
  expect(reduce(install, 'CONSENT', { consented: false })).toEqual({ ...install, consented: false });
});

test('an answer of the gateway becomes a registration, also without a model and a push token', () => {
  const response: AppInstallResponse = {
    appInstall: {
      id: 'install-1',
      appBranding: { key: 'korvel', name: 'Korvel' },
      consumerDevice: { lineNumber: null, buildType: null },
      featureSet: { id: 'set-1', key: 'basic', name: 'Basic' },
    },
    appTokenResponse: { accessToken: 'a', refreshToken: 'r' },
  };
  // An empty id counts as no token: the flag below must be false, although the field is present.
  const action = makeRegisterAppInstallAction({
    response,
    uploadedPushTokens: { fcmId: '' },
    isUpgrade: false,
  });
  // Compares only the fields named here. The model name must be null, not undefined, though the
  // answer has no such field.
  expect(action).toMatchObject({
    access: 'a',
    refresh: 'r',
    friendlyModelName: null,
    fcmTokenUploaded: false,
  });
  const withToken = makeRegisterAppInstallAction({
    response,
    uploadedPushTokens: { fcmId: 'push-1' },
    isUpgrade: false,
  });
  // The flags are independent: an FCM token alone leaves the APNs one false.
  expect(withToken).toMatchObject({ fcmToken: 'push-1', fcmTokenUploaded: true, apnsTokenUploaded: false });
});
