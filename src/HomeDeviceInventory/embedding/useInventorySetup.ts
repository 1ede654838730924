/*
 * Connects an inventory that runs in a frame with the page around it. On mount it announces
 * itself, then listens for messages from the configured origin; one that carries user data is
 * turned into a record and dispatched as the initial settings.
 */
import { useEffect } from 'react';
import { INVENTORY_HOST_ORIGIN } from '@/config/environment';
import { hostPage } from '@/platform/hostPage';
import { useAppDispatch } from '@/services/appStore';
import { hasFields, isRecord, isString, parseJson } from '@/services/helpers/json';
import { GetInitialSettings } from '../actions';
import type { InventoryUserData } from '../records';

/** The inventory runs in a frame of its host's web page. */
export const isEmbedded = (): boolean => INVENTORY_HOST_ORIGIN !== '' && hostPage.isFramed();

/**
 * Only these are copied from the message, and others are dropped. One that the host leaves out
 * becomes undefined.
 */
const hostsFields = [
  'accessToken',
  'appBrandingKey',
  'catalogApiKey',
  'catalogSource',
  'catalogUrl',
  'contentApiKey',
  'contentEnvironment',
  'contractId',
  'dealerCode',
  'deviceInventoryBaseUrl',
  'email',
  'fileClaimUrl',
  'inventoryId',
  'phoneBrand',
  'phoneModel',
  'phoneNumber',
  'whiteLabeledAppKey',
] satisfies (keyof InventoryUserData)[];

const isMessage = hasFields({ action: isString, message: isString });

function userDataIn(data: unknown): InventoryUserData | undefined {
  // The message is JSON within a string; if it can't be parsed or isn't a record, the result is
  // null and the message is ignored.
  const told = isMessage(data) && data.action === 'accessToken' && parseJson(data.message, isRecord, null);
  if (!told) return undefined;
  return {
    ...Object.fromEntries(hostsFields.map((field) => [field, told[field]])),
    appId: '',
    externalSessionId: '',
    showEnrolledDevices: told.showEnrolledDevices ?? false,
    subFeatures: told.subFeatures ?? [],
  } as InventoryUserData;
}

/**
 * Kept at module level, so it spans all uses of the hook and outlasts an unmount; a flag in the
 * component would add a listener per mount.
 */
let isListening = false;

/** Tells the host that the inventory is there; the host answers with whose it is. */
export function useInventorySetup(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // Comes before the early return, so each mount greets the host even when the listener is
    // already there.
    if (hostPage.isFramed()) hostPage.post({ action: 'deviceInventoryLoaded', message: 'true' });
    if (isListening || !INVENTORY_HOST_ORIGIN) return;
    isListening = true;
    hostPage.listen(INVENTORY_HOST_ORIGIN, (data) => {
      const userData = userDataIn(data);
      if (userData) dispatch(GetInitialSettings(userData));
    });
  }, [dispatch]);
}
