import { useEffect, useState } from 'react';
import type { Features } from '@/config/features/featureTypes';
import { RNQuenbyDeviceId } from '@/platform/deviceId';
import { getFeatures, useFeatures } from '@/services/features/features';

async function initializeFromFeature(feature: Features['deviceIdFeature']): Promise<boolean> {
  return feature !== null && (await RNQuenbyDeviceId.initialize(feature.sdkServerAppKey)) === true;
}

/** Resolves with whether the device-id SDK has started. */
export const initializeDeviceId = async (): Promise<boolean> =>
  initializeFromFeature((await getFeatures()).deviceIdFeature);

const enabled = { type: 'Enabled' } as const;
const disabled = { type: 'Disabled' } as const;

/**
 * The same for a screen.
 * @offered
 */
export function useDeviceId(): typeof enabled | typeof disabled {
  const { deviceIdFeature } = useFeatures();
  const [isStarted, setStarted] = useState(false);
  useEffect(() => {
    let isCurrent = true;
    void initializeFromFeature(deviceIdFeature)
      .catch(() => false)
      .then((result) => isCurrent && setStarted(result));
    return () => {
      isCurrent = false;
    };
  }, [deviceIdFeature]);
  return isStarted ? enabled : disabled;
}
