import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { makeStore } from '@/app/store/store';
import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import {
  getCarrier,
  getCarrierId,
  setCarrierId,
  setCarrierIdFromAppBrandingKey,
  useCarrier,
} from './carrier';

beforeEach(() => keyValueStore.clear());

test('only carriers of the tenant are stored, and read', async () => {
  await setCarrierId('ulmora_mobile');
  await setCarrierId('nobody');
  expect(await getCarrierId()).toBe('ulmora_mobile');
  await keyValueStore.setItem(storageKeys.selectedCarrier, 'constructor');
  expect(await getCarrierId()).toBe('default');
  expect((await getCarrier()).displayName).toBe('Quenby');
});

test('the gateway’s name for a carrier chooses it, and an unknown one chooses "default"', async () => {
  setCarrierIdFromAppBrandingKey('ulmora_mobile');
  await waitFor(async () => expect(await getCarrierId()).toBe('ulmora_mobile'));
  setCarrierIdFromAppBrandingKey('nobody');
  await waitFor(async () => expect(await getCarrierId()).toBe('default'));
});

test('screens follow the choice from anywhere', async () => {
  const store = await makeStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(useCarrier, { wrapper });
  expect(result.current.displayName).toBe('Quenby');
  await act(() => setCarrierId('ulmora_mobile'));
  expect(result.current.displayName).toBe('Ulmora Mobile');
  await act(() => setCarrierId(null));
  expect(result.current.displayName).toBe('Quenby');
});
