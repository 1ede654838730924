import { renderHook } from '@testing-library/react-native';
import { RNLocalNotifications } from '@/platform/localNotices';
import { phone } from '@/platform/phone/phone';
import { useNotificationOpened, useNotificationOpenedApp, useOnNotification } from './useNotifications';

type Data = { type: string };

function tapOwnNotice(data: Data): void {
  RNLocalNotifications.sendLocalNotification(data.type, data.type, 'A message', data);
  phone.localNotices.open(data.type);
}

test.each([
  ['messages', useOnNotification, (data: Data) => phone.push({ data })],
  ['taps on a message', useNotificationOpenedApp, (data: Data) => phone.openNotice({ data })],
  ['taps on the app’s own notices', useNotificationOpened, tapOwnNotice],
])(
  'a screen hears %s only through its latest callback, and only while it is there',
  async (_, hook, send) => {
    phone.reset();
    phone.permissions.set('notifications', 'granted');
    const [first, second] = [jest.fn(), jest.fn()];
    const { rerender, unmount } = await renderHook(hook, { initialProps: first });
    await rerender(second);
    await send({ type: 'one' });
    await unmount();
    await send({ type: 'two' });
    expect(first).not.toHaveBeenCalled();
    expect(second.mock.calls).toEqual([[{ data: { type: 'one' } }]]);
  },
);
