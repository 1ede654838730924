/*
 * Gives the details screen one shape for a device, whether it is enrolled, stored at home, or only
 * a match of the search. Enrolled wins over stored and stored over the match. Except for enrolled
 * devices, the type is looked up by id in the loaded types, so it may be undefined until they are
 * there.
 */
import { useMemo } from 'react';
import { deviceKindByCode } from '@/config/deviceKinds';
import { useAppSelector } from '@/services/appStore';
import type { DeviceSearchResult, InventoryDevice, InventoryDeviceType } from '../records';
import { selectDevices, selectDeviceTypes, seleczUvozavDevices } from '../selectors';

/** The type of an enrolled device comes without its name. */
export type KnownType = Omit<InventoryDeviceType, 'name'> & { name?: string };

/** A device of the inventory, or what a match of the search tells of one. */
export type DeviceDetails = Partial<Omit<InventoryDevice, 'deviceType'>> & { deviceType?: KnownType | null };

/**
 * A missing code is looked up as an empty key, so the caller needn't check for it.
 */
export const isMobileType = (code?: string): boolean => deviceKindByCode[code ?? ''] !== undefined;

export function useDeviceDetails(id?: number, match?: DeviceSearchResult) {
  const enrolled = useAppSelector((state) =>
    seleczUvozavDevices(state).mobileDevices.find((one) => one.id === id),
  );
  const stored = useAppSelector((state) => selectDevices(state).devices.find((one) => one.id === id));
  const { deviceTypes, mobileDeviceTypes } = useAppSelector(selectDeviceTypes);

  return useMemo((): { deviceDetails: DeviceDetails; deviceDetailsIncomplete: boolean } => {
    if (enrolled) return { deviceDetails: enrolled, deviceDetailsIncomplete: false };
    // Only a match can need the mobile types here: enrolled devices have returned above, and
    // stored ones use the home types.
    const types = !stored && isMobileType(match?.deviceTypeCode) ? mobileDeviceTypes : deviceTypes;
    // The ?? lets type id 0 through, where || would go on to the match.
    const deviceType = types.find((type) => type.id === (stored?.deviceTypeId ?? match?.type));
    if (stored) {
      // A type that isn't found makes the device incomplete too, even with make, model and
      // nickname filled in.
      const isComplete = stored.make && stored.model && stored.nickName && deviceType;
      return { deviceDetails: { ...stored, deviceType }, deviceDetailsIncomplete: !isComplete };
    }
    const {
      catalogSource,
      brand: make,
      displayName: nickName,
      model,
      modelIdentifier,
      description,
    } = match ?? {};
    return {
      deviceDetails: { catalogSource, make, nickName, model, modelIdentifier, description, deviceType },
      deviceDetailsIncomplete: false,
    };
  }, [enrolled, stored, match, deviceTypes, mobileDeviceTypes]);
}
