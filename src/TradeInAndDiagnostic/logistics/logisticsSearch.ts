/*
 * Searches the logistics catalogue by device number, narrowed by the facets chosen so far, and
 * returns the matching devices with the values still on offer. Names differ between app and
 * server, so they are translated on the way out and back. Failures leave through `toSearchError`,
 * so callers can rely on its classes.
 */
import { DeviceType } from '@/config/deviceKinds';
import type { LogisticsDeviceSearchResult, SelectedFacets } from '@/config/routes/tradeIn';
import { clientPromise } from '@/services/client/client';
import { FetchDeviceModels } from '../tradeIn/catalogue/catalogue.graphql';
import { GenericError, toSearchError } from './logisticsErrors';

/**
 * Null means that nothing is chosen, and it is sent to the server as null.
 */
export const noFacets: Readonly<SelectedFacets> = {
  brand: null,
  model: null,
  screenSize: null,
  storageSize: null,
  connectivity: null,
  material: null,
};

/**
 * Must stay the counterpart of `carrierToConnectivity`: a facet shown as 'Cellular' came as
 * 'Unlocked' and has to go back as that. Other values pass unchanged both ways.
 */
const connectivityToCarrier = (connectivity: string) =>
  connectivity === 'Cellular' ? 'Unlocked' : connectivity;
/**
 * Generic so that a list of strings stays one, while a device's carrier may be null.
 */
const carrierToConnectivity = <Carrier extends string | null>(carrier: Carrier) =>
  carrier === 'Unlocked' ? 'Cellular' : carrier;

/**
 * These are the server's words for the groups, not texts for the user; any type but tablet and
 * watch counts as a phone.
 */
function getItemGroup(deviceType: DeviceType): string {
  if (deviceType === DeviceType.Tablet) return 'Tablet';
  return deviceType === DeviceType.Watch ? 'Smart Watch' : 'Phone';
}

/** Finds the first `top` devices that the number may stand for. Rejects with one of `logisticsErrors`. */
export async function searchKorvelLogisticsDevices(
  deviceIdentityNumber: string,
  deviceType: DeviceType,
  chosen: SelectedFacets,
  top: number,
): Promise<LogisticsDeviceSearchResult> {
  try {
    const client = await clientPromise;
    const { data } = await client.query({
      query: FetchDeviceModels,
      variables: {
        input: {
          deviceIdentityNumber,
          itemGroup: getItemGroup(deviceType),
          manufacturer: chosen.brand,
          marketingName: chosen.model,
          screenSize: chosen.screenSize,
          storageSize: chosen.storageSize,
          carrier: chosen.connectivity && connectivityToCarrier(chosen.connectivity),
          material: chosen.material,
          top,
        },
      },
      context: { realm: 'appInstall' },
      fetchPolicy: 'network-only',
    });
    const { devices, facets } = data?.searchKorvelLogisticsDevices ?? {};
    // Only a missing list is a failure; an empty one is a valid answer. The catch below turns this
    // error into a new `GenericError` that has a message.
    if (!devices) throw new GenericError();
    // Devices without a `modelIdentifier` are dropped after the server has applied `top`, so 5
    // found with 1 of them lacking it give 4. Missing facet lists become empty ones.
    return {
      devices: devices.flatMap(
        ({ modelIdentifier, make, model, screenSize, storageSize, carrier, material }) =>
          // Without it the device can't be valued.
          modelIdentifier
            ? {
                modelIdentifier,
                brand: make,
                model,
                screenSize,
                storageSize,
                connectivity: carrierToConnectivity(carrier),
                material,
              }
            : [],
      ),
      facets: {
        brands: facets?.manufacturers ?? [],
        models: facets?.marketingNames ?? [],
        screenSizes: facets?.screenSizes ?? [],
        storageSizes: facets?.storageSizes ?? [],
        connectivities: (facets?.carriers ?? []).map(carrierToConnectivity),
        materials: facets?.materials ?? [],
      },
    };
  } catch (failure) {
    // Covers the whole block, from getting the client to mapping the answer.
    throw toSearchError(failure);
  }
}

/** The catalogue doesn't know the number: there is no device, and nothing to choose from. */
export const isNothingFound = ({ devices, facets }: LogisticsDeviceSearchResult): boolean =>
  devices.length === 0 && Object.values(facets).every((values) => !values?.length);
