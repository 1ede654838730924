/*
 * Runs the push token code against a fake phone and fake servers, and counts the `updatePushToken`
 * mutations that mounting `usePushNotificationhandler` causes. Each mount stands for an opened app
 * and each unmount for a closed one. Uploads run on after the hook has rendered, so the tests wait
 * for `servers.idle()` before they look at what was sent.
 */
import { renderHook } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { sentVariables, servers, startApp, state } from '@/testing/app';
import { getPlatformPushToken } from './pushTokens';
import { usePushNotificationhandler } from './usePushNotificationhandler';

const uploads = () => sentVariables('updatePushToken');

test('a phone without the push service has no token', async () => {
  phone.reset('android');
  phone.fail('pushMessaging.getToken', new Error('SERVICE_NOT_AVAILABLE'));
  // `toEqual` passes over undefined properties, so the actual `{ fcmId: undefined }` matches `{}`.
  expect(await getPlatformPushToken()).toEqual({ value: undefined, asTokensObject: {} });
});

test('Android: a token that changes is uploaded once, also when it changed while the app was closed', async () => {
  await startApp({ system: 'android', registered: true });
  const first = await renderHook(usePushNotificationhandler);
  await servers.idle();
  expect(uploads()).toEqual([]);

  phone.renewPushToken();
  await servers.idle();
  const { value: token } = await getPlatformPushToken();
  const upload = (value?: string) => ({ input: expect.objectContaining({ token: value, tokenType: 'FCM' }) });
  expect(uploads()).toEqual([upload(token)]);

  // Mounting again with an unchanged token must not add a second upload.
  await first.unmount();
  const second = await renderHook(usePushNotificationhandler);
  await servers.idle();
  expect(uploads()).toHaveLength(1);

  await second.unmount();
  // Renewed while no hook is mounted, so the next mount has to find the change by itself.
  phone.renewPushToken();
  const { value: next } = await getPlatformPushToken();
  await renderHook(usePushNotificationhandler);
  await servers.idle();
  expect(uploads()).toEqual([upload(token), upload(next)]);
});

test('iOS: the token is kept, and uploaded each time that the system tells it', async () => {
  phone.setPermission('notifications', 'granted');
  await startApp({ registered: true });
  const first = await renderHook(usePushNotificationhandler);
  await servers.idle();
  const { value, asTokensObject } = await getPlatformPushToken();
  expect(asTokensObject).toEqual({ apnsId: value });
  expect(uploads()).toEqual([{ input: expect.objectContaining({ token: value, tokenType: 'APNS' }) }]);
  // The upload is dispatched to the store only after the gateway answers with `success`, so this
  // covers the answer as well as the request.
  expect(state().registration).toMatchObject({ appInstall: { apnsTokenUploaded: true, apnsId: value } });

  await first.unmount();
  await renderHook(usePushNotificationhandler);
  await servers.idle();
  // Unlike on Android, the second mount uploads again although the token is the same.
  expect(uploads()).toHaveLength(2);
});
