/*
 * Runs the setup hook against a fake parent window and follows the host's messages into the user
 * data.
 */
import { drawHook, settled, state } from '@/testing/app';
import { selectUserData } from '../selectors';
import { useInventorySetup } from './useInventorySetup';

// Only the origin is replaced; the rest of the environment stays real. Jest hoists this call above
// the imports, so the hook already sees the new value.
jest.mock('@/config/environment', () => ({
  ...jest.requireActual('@/config/environment'),
  INVENTORY_HOST_ORIGIN: 'https://host.example',
}));

test('a framed inventory greets its host, listens once, and takes user data from the host alone', async () => {
  const [postMessage, addEventListener] = [jest.fn(), jest.fn()];
  Object.assign(window, { parent: { postMessage }, addEventListener });
  // Two uses at once must still register one message listener.
  await drawHook(() => [useInventorySetup(), useInventorySetup()], { registered: true });
  expect(postMessage).toHaveBeenCalledWith({ action: 'deviceInventoryLoaded', message: 'true' }, '*');
  const listeners = addEventListener.mock.calls.filter(([event]) => event === 'message');
  expect(listeners).toHaveLength(1);

  const tell = (origin: string, message: string) =>
    settled(() => listeners[0][1]({ origin, data: { action: 'accessToken', message } }));
  const userData = JSON.stringify({ contractId: '77', mobileInventoryId: 5 });
  // A foreign origin and then broken JSON must both leave the state as it was.
  await tell('https://evil.example', userData);
  await tell('https://host.example', '{');
  expect(selectUserData(state()).contractId).toBe('');

  await tell('https://host.example', userData);
  expect(selectUserData(state())).toMatchObject({ contractId: '77', showEnrolledDevices: false });
  // The host did send this field, but it isn't among those that are taken over.
  expect(selectUserData(state()).mobileInventoryId).toBeUndefined();
});
