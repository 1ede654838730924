import type { ownedConnectedDevicesQuery } from '@/config/gatewayTypes';

export type OwnedConnectedDevice = NonNullable<ownedConnectedDevicesQuery['ownedConnectedDevices']>[number];

/** Ids are compared as texts; devices without one come last. */
function sorterByIdAscending({ id: a }: { id?: string | null }, { id: b }: { id?: string | null }): number {
  if (!a || !b) return Number(!a) - Number(!b);
  return Number(a > b) - Number(a < b);
}

/** A copy, as what the cache hands out is frozen. */
export const inListOrder = (devices: readonly OwnedConnectedDevice[]) =>
  [...devices].sort(sorterByIdAscending);
