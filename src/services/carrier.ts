import { useEffect } from 'react';
import { carrierKeyOfBranding, carrierOrDefault } from '@/config/carriers';
import { storageKeys } from '@/config/storageKeys';
import type { CarrierConfiguration } from '@/config/tenantTypes';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useAppDispatch, useAppSelector } from './appStore';
import { ignore } from './helpers/ignore';
import { getValue, storeValue } from './storage/storedValues';
import { useAsyncStorage } from './storage/useAsyncStorage';

const { carriers } = whiteLabelConfiguration;
const isOwnCarrier = (key: string) => Object.hasOwn(carriers, key);

/** As last read: a screen starts with it, and needn't change a moment later. */
let lastKey = 'default';

/** Where the choice has been lost, the partner that the phone is registered with stands in. */
function keyOf(chosen: string | null, brandingKey: string | null): string {
  if (chosen && isOwnCarrier(chosen)) return chosen;
  return brandingKey ? carrierKeyOfBranding(carriers, brandingKey) : 'default';
}

/** The key of the partner through which this install came to the service. */
export async function getCarrierId(): Promise<string> {
  const chosen = await getValue(storageKeys.selectedCarrier);
  lastKey = keyOf(chosen, await getValue(storageKeys.appBrandingKey));
  return lastKey;
}

export async function getCarrier(): Promise<CarrierConfiguration> {
  return carrierOrDefault(carriers, await getCarrierId());
}

/** Null takes the choice back. Links can bring in any key; one that the tenant doesn't have changes nothing. */
export async function setCarrierId(key: string | null): Promise<void> {
  if (key === null || isOwnCarrier(key)) await storeValue(storageKeys.selectedCarrier, key);
}

/** Chooses the carrier that the gateway knows by this name, without making the caller wait. */
export function setCarrierIdFromAppBrandingKey(appBrandingKey: string): void {
  setCarrierId(carrierKeyOfBranding(carriers, appBrandingKey)).catch(ignore);
}

/** The selected carrier, for screens. */
export function useCarrier(): CarrierConfiguration {
  const [chosen] = useAsyncStorage(storageKeys.selectedCarrier, lastKey);
  const brandingKey = useAppSelector(({ registration }) =>
    registration.registered ? registration.appInstall.appBrandingKey : null,
  );
  const dispatch = useAppDispatch();
  // After every rendering, not only when the key changes: the tab bar may have been reset since.
  useEffect(() => {
    dispatch({ type: 'CARRIER_SELECTION_CHANGED_ACTION' });
  });
  return carrierOrDefault(carriers, keyOf(chosen, brandingKey));
}
