/*
 * Checks how the stored choice, the branding key of the registration and the fallback 'default'
 * decide the carrier, for plain callers and for screens alike.
 */
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { drawHook, settled, waitFor } from '@/testing/app';
import {
  getCarrier,
  getCarrierId,
  setCarrierId,
  setCarrierIdFromAppBrandingKey,
  useCarrier,
} from './carrier';

test('only carriers of the tenant are stored, and read', async () => {
  await setCarrierId('ulmora_mobile');
  await setCarrierId('nobody');
  expect(await getCarrierId()).toBe('ulmora_mobile');
  // Written past `setCarrierId`, which would refuse it. Plain objects inherit 'constructor', so a
  // lookup that didn't ask for own keys would take it for a carrier.
  await keyValueStore.setItem(storageKeys.selectedCarrier, 'constructor');
  expect(await getCarrierId()).toBe('default');
  expect((await getCarrier()).displayName).toBe('Quenby');
});

test('the gateway’s name for a carrier chooses it, and an unknown one chooses "default"', async () => {
  setCarrierIdFromAppBrandingKey('ulmora_mobile');
  // The setter returns nothing to wait for, so the stored choice is asked for until it has
  // changed.
  await waitFor(async () => expect(await getCarrierId()).toBe('ulmora_mobile'));
  setCarrierIdFromAppBrandingKey('nobody');
  await waitFor(async () => expect(await getCarrierId()).toBe('default'));
});

test('where the choice has been lost, the partner of the registration stands in', async () => {
  const { result } = await drawHook(useCarrier, { registered: true, carrier: 'Jandori' });
  // Null removes the choice, which leaves the branding key 'Jandori' of the registration to
  // decide.
  await settled(() => setCarrierId(null));
  expect(await getCarrierId()).toBe('Jandori');
  expect(result.current).toBe(await getCarrier());
});

test('screens follow the choice from anywhere', async () => {
  const { result } = await drawHook(useCarrier);
  expect(result.current.displayName).toBe('Quenby');
  // Changed outside the hook, which must follow without being drawn anew by the test.
  await settled(() => setCarrierId('ulmora_mobile'));
  expect(result.current.displayName).toBe('Ulmora Mobile');
  await settled(() => setCarrierId(null));
  expect(result.current.displayName).toBe('Quenby');
});
