import { renderHook } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { useOnNotification } from './useNotifications';

test('a screen hears messages only through its latest callback, and only while it is there', async () => {
  phone.reset();
  const [first, second] = [jest.fn(), jest.fn()];
  const { rerender, unmount } = await renderHook(useOnNotification, { initialProps: first });
  await rerender(second);
  await phone.push({ data: { type: 'one' } });
  await unmount();
  await phone.push({ data: { type: 'two' } });
  expect(first).not.toHaveBeenCalled();
  expect(second.mock.calls).toEqual([[{ data: { type: 'one' } }]]);
});
