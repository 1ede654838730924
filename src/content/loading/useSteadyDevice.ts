import { useRef } from 'react';
import type { ContentDevice } from '@/config/contentItem';

/** The same record for as long as it tells of the same device, so that a caller's new copy loads nothing again. */
export function useSteadyDevice(device: ContentDevice): ContentDevice {
  const steady = useRef(device);
  const { brand, model, deviceName } = steady.current;
  if (brand !== device.brand || model !== device.model || deviceName !== device.deviceName)
    steady.current = device;
  return steady.current;
}
