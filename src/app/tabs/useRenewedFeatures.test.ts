/*
 * Checks with fake time that returning to the app renews the features only when an hour has passed
 * since the last request.
 */
import { renderHook } from '@testing-library/react-native';
import { presence } from '@/platform/phone/presence';
import { refreshInstall } from '@/services/registration/startRegistered';
import { useRenewedFeatures } from './useRenewedFeatures';

jest.mock('@/services/registration/startRegistered', () => ({ refreshInstall: jest.fn() }));

test('the features are asked for anew by who comes back after an hour', async () => {
  jest.useFakeTimers();
  await renderHook(useRenewedFeatures);
  const stayAway = (minutes: number) => {
    presence.change('background');
    jest.advanceTimersByTime(minutes * 60_000);
    presence.change('active');
  };
  stayAway(50);
  expect(refreshInstall).not.toHaveBeenCalled();
  // This return comes 70 minutes after mounting, so it asks and restarts the hour. The next is
  // only 20 minutes later, which keeps the count at one.
  stayAway(20);
  stayAway(20);
  expect(refreshInstall).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
