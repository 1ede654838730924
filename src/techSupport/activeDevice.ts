/*
 * Keeps one active device outside React and tells its followers of each change. Components read it
 * through `useActiveDevice`, which takes part in the same set of followers.
 */
import { useSyncExternalStore } from 'react';
import { deviceNameFormatter, type NamedDevice } from './deviceNameFormatter';

/** The connected device that the user is looking at. */
export interface ActiveDevice {
  id: string;
  deviceModel: string;
  /** With the user's own naming; when it is empty, show `deviceModel`. */
  userSpecificName: string;
  canDelete: boolean;
}

/**
 * Resetting publishes this same object each time, so a second reset in a row causes no new render.
 */
const noDevice: ActiveDevice = { id: '', deviceModel: '', userSpecificName: '', canDelete: false };

let activeDevice = noDevice;
const followers = new Set<() => void>();

function publish(device: ActiveDevice): void {
  activeDevice = device;
  // A copy is walked, because followers may come or go while they are being called.
  for (const follower of [...followers]) follower();
}

function follow(follower: () => void) {
  followers.add(follower);
  return () => followers.delete(follower);
}

export function emitActiveDevice(id: string, device: NamedDevice, canDelete = true): void {
  publish({
    id,
    deviceModel: deviceNameFormatter(device),
    userSpecificName: deviceNameFormatter(device, true),
    canDelete,
  });
}

export const resetActiveDevice = (): void => publish(noDevice);

export const useActiveDevice = (): ActiveDevice => useSyncExternalStore(follow, () => activeDevice);
