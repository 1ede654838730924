import { useSyncExternalStore } from 'react';
import { emitter } from '@/platform/native/emitter';
import { deviceNameFormatter, type NamedDevice } from './deviceNameFormatter';

/** The connected device that the user is looking at. */
export interface ActiveDevice {
  id: string;
  deviceModel: string;
  /** With the user's own naming; when it is empty, show `deviceModel`. */
  userSpecificName: string;
  canDelete: boolean;
}

const noDevice: ActiveDevice = { id: '', deviceModel: '', userSpecificName: '', canDelete: false };

let activeDevice = noDevice;
const changes = emitter<void>();

function publish(device: ActiveDevice): void {
  activeDevice = device;
  changes.emit();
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

export const useActiveDevice = (): ActiveDevice => useSyncExternalStore(changes.listen, () => activeDevice);
