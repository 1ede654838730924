/*
 * Searches for devices while the user types and reports progress as one state. The user data
 * decides between the catalogue and the content service, and both answer in the same shape. Each
 * new term resets the state, waits for a pause in typing and then asks; a later term takes the
 * place of a pending one.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { getValidContentEnvironment } from '@/config/environment';
import { getContentApi } from '@/content/contentApi';
import { useAppSelector } from '@/services/appStore';
import { askAfter } from '@/services/helpers/whenAnswered';
import {
  CatalogSource,
  type DeviceSearchResult,
  type InventoryDeviceType,
  type InventoryUserData,
} from '../records';
import { selectDeviceTypes, selectUserData } from '../selectors';
import { searchDevices } from './searchDevices';

/**
 * `devices` exists only once loaded and `retry` only after a failure, so callers have to check
 * `state` first.
 */
export type DeviceSearchState =
  | { state: 'empty' }
  | { state: 'loading' }
  | { state: 'loaded'; devices: DeviceSearchResult[] }
  | { state: 'failed'; retry: () => void };

type Search = (term: string) => Promise<DeviceSearchResult[]>;

const pause = 500;
const empty: DeviceSearchState = { state: 'empty' };
const loading: DeviceSearchState = { state: 'loading' };

/**
 * The catalogue needs its source, address and key together; if one is missing, the content service
 * is used, provided it has a key.
 */
function searchOf(
  userData: InventoryUserData,
  deviceTypes: readonly InventoryDeviceType[],
): Search | undefined {
  const { catalogSource, catalogUrl, catalogApiKey, contentApiKey, contentEnvironment } = userData;
  if (catalogSource === 'ess' && catalogUrl && catalogApiKey) {
    // Catalogue rows carry a type code, while the app works with ids. A code that isn't in the
    // list gives an undefined type, and the valid id 0 is kept.
    const typeIds = new Map<string | undefined, number>(deviceTypes.map(({ code, id }) => [code, id]));
    return async (term) =>
      (await searchDevices(term, catalogUrl, catalogApiKey)).map((device) => ({
        ...device,
        type: typeIds.get(device.deviceTypeCode),
      }));
  }
  if (!contentApiKey) return undefined;
  return async (term) => {
    const client = getContentApi(contentApiKey, getValidContentEnvironment(contentEnvironment));
    return (await client.searchDevices(term)).map(({ brand, model, displayName, type }) => ({
      brand,
      model,
      displayName,
      type,
      catalogSource: CatalogSource.Yvk,
    }));
  };
}

/** The devices that match what the user has typed. */
export function useContentSearch(searchTerm: string): DeviceSearchState {
  const userData = useAppSelector(selectUserData);
  const { deviceTypes } = useAppSelector(selectDeviceTypes);
  const [state, setState] = useState(empty);
  // Only there to rerun the effect: `retry` raises it, and the same term is asked again after the
  // usual pause.
  const [attempt, setAttempt] = useState(0);
  // Reads the newest user data and device types without making them dependencies, so a change in
  // the store doesn't repeat a request.
  const currentSearch = useEffectEvent(() => searchOf(userData, deviceTypes));

  useEffect(() => {
    setState(searchTerm ? loading : empty);
    const search = searchTerm && currentSearch();
    if (!search) return undefined;
    // What `askAfter` returns becomes the effect's cleanup, run before the next term or attempt
    // and on unmount.
    return askAfter(
      pause,
      () => search(searchTerm),
      (devices) => setState({ state: 'loaded', devices }),
      () => setState({ state: 'failed', retry: () => setAttempt(attempt + 1) }),
    );
  }, [searchTerm, attempt]);

  return state;
}
