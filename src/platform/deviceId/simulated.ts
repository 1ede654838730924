/*
 * Takes any app key that holds more than white space.
 */
import { standIn } from '../phone/standIn';
import type { DeviceIdSdk } from '.';

export const RNQuenbyDeviceId: DeviceIdSdk = standIn(
  'RNQuenbyDeviceId',
  { initialize: (appKey: string) => appKey.trim() !== '' },
  30,
);
