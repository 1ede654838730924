/*
 * Ties loadContentItems to a component through useLoader, which supplies the refresh and the
 * state.
 */
import { useCallback } from 'react';
import { useLoader } from '../useLoader';
import { type ContentLists, type ContentLoad, loadContentItems } from './loadContentItems';
import { useSteadyDevice } from './useSteadyDevice';

export type ContentItemsLoadState =
  { type: 'InProgress' } | ({ type: 'Success' } & ContentLists) | { type: 'Failure' };

/** A device's content lists. Nothing loads until the caller refreshes; the operation changes only with the inputs. */
export function useContentItems({
  imageGateway,
  cacheGateway,
  device: givenDevice,
  platform,
  api,
  shouldDelay = true,
  isHowToAndTroubleshootingEnabled,
}: ContentLoad & { shouldDelay?: boolean }): [refresh: () => void, state: ContentItemsLoadState] {
  // Callers may pass a new but equal device on each render; without this, load and with it the
  // refresh would change every time.
  const device = useSteadyDevice(givenDevice);
  const load = useCallback(async () => {
    const wanted = { imageGateway, cacheGateway, device, platform, api, isHowToAndTroubleshootingEnabled };
    // A rejection isn't caught here but left to useLoader.
    return { type: 'Success' as const, ...(await loadContentItems(wanted)) };
  }, [imageGateway, cacheGateway, device, platform, api, isHowToAndTroubleshootingEnabled]);
  return useLoader(load, shouldDelay);
}
