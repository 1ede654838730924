import { renderHook } from '@testing-library/react-native';
import { startStore } from '@/app/store/store';
import { phone } from '@/platform/phone/phone';
import { connectLocalServers } from '@/testing/localServers';
import { storePromise } from './appStore';
import { startClient } from './client/startClient';
import { getPlatformPushToken } from './pushTokens';
import { registerNewAppInstall } from './registration/registerAppInstall';
import { usePushNotificationhandler } from './usePushNotificationhandler';

const servers = connectLocalServers();

const uploads = () => servers.sent('updatePushToken').map(({ variables }) => variables);

beforeAll(async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  await Promise.all([startStore(), startClient()]);
});

beforeEach(() => {
  servers.requests.length = 0;
});

test('a phone without the push service has no token', async () => {
  phone.reset('android');
  phone.fail('pushMessaging.getToken', new Error('SERVICE_NOT_AVAILABLE'));
  expect(await getPlatformPushToken()).toEqual({ value: undefined, asTokensObject: {} });
});

test('Android: a token that changes is uploaded, also when it changed while the app was closed', async () => {
  phone.reset('android');
  await registerNewAppInstall(undefined, 'default');
  const first = await renderHook(usePushNotificationhandler);
  await servers.idle();
  expect(uploads()).toEqual([]);

  phone.renewPushToken();
  await servers.idle();
  const { value: token } = await getPlatformPushToken();
  const upload = { input: expect.objectContaining({ token, tokenType: 'FCM' }) };
  expect(uploads()).toEqual([upload]);

  await first.unmount();
  await renderHook(usePushNotificationhandler);
  await servers.idle();
  expect(uploads()).toEqual([upload, upload]);
});

test('iOS: the token is kept, uploaded and marked as uploaded', async () => {
  phone.reset('ios');
  phone.setPermission('notifications', 'granted');
  await registerNewAppInstall(undefined, 'default');
  await renderHook(usePushNotificationhandler);
  await servers.idle();
  const { value, asTokensObject } = await getPlatformPushToken();
  expect(asTokensObject).toEqual({ apnsId: value });
  expect(uploads()).toEqual([{ input: expect.objectContaining({ token: value, tokenType: 'APNS' }) }]);
  expect((await storePromise).getState().registration).toMatchObject({
    appInstall: { apnsTokenUploaded: true },
  });
});
