/*
 * Checks that `isNetworkConnected` and `isWiFiConnected` both answer false when the phone's
 * network state is an empty object.
 */
import { isNetworkConnected, isWiFiConnected } from '@/services/helpers/connectivity';

jest.mock('expo-network', () => ({ getNetworkStateAsync: async () => ({}) }));

test('a phone that can’t tell how it is connected counts as not connected', async () => {
  expect([await isNetworkConnected(), await isWiFiConnected()]).toEqual([false, false]);
});
