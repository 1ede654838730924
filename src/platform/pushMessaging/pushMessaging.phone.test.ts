/*
 * Runs the phone's messaging code against a mocked notification library, with expectations that
 * differ by system where the behaviour does. The tests call the functions that the code handed to
 * the mocks, a listener or a task body, as the system would, and look at what reaches the app. The
 * code under test remembers the last tap between tests, so rows must differ in their identifiers.
 */
import * as Notifications from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { appState } from '../appState';
import { isAndroid } from '../operatingSystem';
import { PERMISSIONS, permissions } from '../permissions';
import { pushMessaging } from '.';

// Jest lifts these mocks above the imports, so the messaging code loads with them already in
// place.
jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-notifications', () => ({
  IosAuthorizationStatus: { PROVISIONAL: 3 },
  getPermissionsAsync: jest.fn(),
  getDevicePushTokenAsync: async () => ({ data: 'of the system' }),
  addPushTokenListener: jest.fn(),
  addNotificationResponseReceivedListener: jest.fn(),
  getLastNotificationResponse: jest.fn(),
  clearLastNotificationResponse: jest.fn(),
  registerTaskAsync: async () => null,
}));

const system = jest.mocked(Notifications);

test.each([
  [{ granted: false, canAskAgain: true }, 'denied', -1],
  [{ granted: false, canAskAgain: false }, 'blocked', 0],
  [{ granted: true, canAskAgain: true }, 'granted', 1],
  [{ granted: false, canAskAgain: true, ios: { status: 3 } }, 'limited', 2],
])('the permission %j is %s', async (status, result, number) => {
  // The answer stays in force for all three checks below, which must agree on one status.
  system.getPermissionsAsync.mockResolvedValue(status as never);
  expect(await pushMessaging.hasPermission()).toBe(number);
  expect(await permissions.checkNotifications()).toBe(result);
  expect(await permissions.check(PERMISSIONS.ANDROID.POST_NOTIFICATIONS)).toBe(
    isAndroid ? result : 'unavailable',
  );
});

test('only Android has a token of the messaging service, and the same one is no news', async () => {
  const heard = jest.fn();
  pushMessaging.onTokenRefresh(heard);
  // The second 'a' equals the last token told and is dropped. On an iPhone no listener was added,
  // so the optional call does nothing.
  for (const data of ['a', 'a', 'b'])
    system.addPushTokenListener.mock.calls[0]?.[0]({ type: 'android', data });

  expect(heard.mock.calls.flat()).toEqual(isAndroid ? ['a', 'b'] : []);
  expect(await pushMessaging.getToken().catch(() => 'none')).toBe(isAndroid ? 'of the system' : 'none');
});

const data = { type: 'storage' };

test.each([
  [
    'a message of Android',
    { trigger: { type: 'push', remoteMessage: { data: { ...data, dataString: null } } } },
    data,
  ],
  ['one that Android showed itself', { trigger: { type: 'push' }, content: { data } }, data],
  ['a message of an iPhone', { trigger: { type: 'push', payload: { ...data, aps: {} } } }, data],
  ['the app’s own notice', { trigger: null, content: { data } }, { notification: { data } }],
])('the tap that starts the app brings the data of %s, once', async (identifier, request, expected) => {
  // The empty content comes before the spread, so rows without their own still have an object to
  // read.
  const notification = { request: { identifier, content: {}, ...request } };
  system.getLastNotificationResponse.mockReturnValue({ notification } as never);
  expect((await pushMessaging.getInitialNotification())?.data).toEqual(expected);
  const open = jest.fn();
  pushMessaging.onNotificationOpenedApp(open);
  // Earlier rows may have left listeners in the mock, so the newest is taken.
  system.addNotificationResponseReceivedListener.mock.calls.at(-1)?.[0]({ notification } as never);
  expect(open).not.toHaveBeenCalled();
});

test('the background handler gets neither taps nor what arrives while the app is in front', async () => {
  const handler = jest.fn();
  pushMessaging.setBackgroundMessageHandler(handler);
  const run = (payload: object) => jest.mocked(defineTask).mock.calls[0]?.[1]({ data: payload } as never);
  const state = jest.spyOn(appState, 'current').mockReturnValue('active');
  // In front, an iPhone hands this silent message to the foreground listeners, and Android drops
  // it here; the handler hears nothing either way.
  await run({ data: { type: 'in front' }, notification: null });
  state.mockReturnValue('background');
  await run({ actionIdentifier: 'tap' });
  await run({ data, notification: null, messageId: '7' });

  // toEqual passes over the undefined notification that the message also carries.
  expect(handler.mock.calls).toEqual([[{ data, messageId: '7' }]]);
});
