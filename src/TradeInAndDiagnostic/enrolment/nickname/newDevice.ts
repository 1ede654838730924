/*
 * Turns what the earlier steps gathered about a device into the record for the inventory. The type
 * code is found by searching the code table backwards for the device type, with "SMPH" where
 * nothing matches.
 */
import { DeviceType, deviceKindByCode } from '@/config/deviceKinds';
import type { DeviceToName } from '@/config/routes/enrolment';
import { makeAndModel } from '@/ui/text/makeAndModel';

/**
 * Missing facets are passed on as undefined make and model. The nickname field starts with this
 * same text.
 */
export const descriptionOf = ({ facets }: Partial<DeviceToName>): string =>
  makeAndModel({ make: facets?.brand, model: facets?.model });

/** As the inventory takes it. Only a phone has been tested by now. */
export const newDevice = ({ facets, deviceType, imeiSerial, carrier }: Partial<DeviceToName>) => ({
  make: facets?.brand ?? undefined,
  model: facets?.model ?? undefined,
  description: descriptionOf({ facets }),
  deviceTypeCode:
    Object.keys(deviceKindByCode).find((code) => deviceKindByCode[code] === deviceType) ?? 'SMPH',
  diagnosticStatus: deviceType === DeviceType.Phone ? ('PASSED' as const) : ('PENDING' as const),
  imei: imeiSerial,
  carrier,
});
