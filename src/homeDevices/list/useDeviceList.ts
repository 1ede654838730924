/*
 * Turns the query for the owned devices into one of three states, with the devices sorted on
 * success.
 */
import { useQuery } from '@apollo/client/react';
import { useCallback, useMemo } from 'react';
import { ignore } from '@/services/helpers/ignore';
import { inListOrder, type OwnedConnectedDevice } from './connectedDevice';
import { GET_CONNECTED_DEVICES } from './connectedDevices.graphql';

export type DeviceListState = { refetch: () => void } & (
  | { type: 'InProgress' | 'Failure' }
  | { type: 'Success'; ownedConnectedDevices: OwnedConnectedDevice[] }
);

/** The home's devices; follows every add, rename and delete. */
export function useDeviceList(): DeviceListState {
  const { data, error, refetch: askAgain } = useQuery(GET_CONNECTED_DEVICES, { fetchPolicy: 'cache-first' });
  // A rejected refetch is swallowed here because callers don't wait for it; the failure shows
  // through `error`.
  const refetch = useCallback(() => void askAgain().catch(ignore), [askAgain]);
  const devices = data?.ownedConnectedDevices;
  // Sorting makes a new array, so the memo keeps the state's identity until something changes.
  return useMemo(() => {
    // Null is an answer without a list and so a failure; undefined means no answer yet.
    if (error || devices === null) return { type: 'Failure', refetch };
    if (!devices) return { type: 'InProgress', refetch };
    return { type: 'Success', ownedConnectedDevices: inListOrder(devices), refetch };
  }, [devices, error, refetch]);
}
