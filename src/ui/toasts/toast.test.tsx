/*
 * Runs the toast service against a mounted `ToastHost` with fake timers. The first test records
 * each `onClose` call in order, so a missing, early or repeated call changes the list; the second
 * checks which contact a resent code names.
 */
import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { act, render, screen } from '@testing-library/react-native';
import { phone } from '@/platform/phone/phone';
import { ToastHost } from './ToastHost';
import { toast } from './toast';
import { TOAST_DURATION } from './toasts';

beforeEach(() => {
  phone.reset();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const show = (message: string, onClose?: () => void) =>
  act(async () => toast.show({ type: 'success_toast', data: { message }, onClose }));
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

test('a toast tells once that it has gone: by itself, for another one, or when all are hidden', async () => {
  await render(<ToastHost />, { wrapper: SafeAreaProviderCompat });
  const closed: string[] = [];
  await show('first', () => closed.push('first'));
  screen.getByText('first');
  // One millisecond before the end nothing may have closed yet.
  await pass(TOAST_DURATION - 1);
  expect(closed).toEqual([]);
  await pass(1);
  expect(closed).toEqual(['first']);
  expect(screen.queryByText('first')).toBeNull();

  await show('second', () => closed.push('second'));
  // Showing the third closes the second before its time is up.
  await show('third', () => closed.push('third'));
  expect(closed).toEqual(['first', 'second']);

  // Both calls share one `act`: hiding must close the third without taking along the fourth, shown
  // right after it.
  await act(async () => {
    toast.hideAll();
    toast.show({ type: 'success_toast', data: { message: 'fourth' }, onClose: () => closed.push('fourth') });
  });
  expect(closed).toEqual(['first', 'second', 'third']);
  screen.getByText('fourth');
  await pass(TOAST_DURATION);
  // The fourth has already timed out, so hiding again must not report it twice.
  await act(async () => toast.hideAll());
  expect(closed).toEqual(['first', 'second', 'third', 'fourth']);
});

test('a resent code names the contact of its own channel', async () => {
  await render(<ToastHost />, { wrapper: SafeAreaProviderCompat });
  const recipients = { email: 'a***@mail.com', lineNumber: '***0123' };
  // Without `mfaType` the email is named, although both contacts are given.
  await act(async () => toast.show({ type: 'mfa_code_resent', data: { recipients } }));
  screen.getByText('Email re-sent to a***@mail.com');
  await act(async () => toast.show({ type: 'mfa_code_resent', data: { mfaType: 'SMS', recipients } }));
  screen.getByText('Code re-sent to ***0123');
});
