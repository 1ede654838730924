import { useCallback } from 'react';
import type { Features } from '@/config/features/featureTypes';
import { RNQuenbyDeviceId } from '@/platform/deviceId';
import { getFeatures, useFeatures } from '@/services/features/features';
import { useAnswer } from '@/services/helpers/useAnswer';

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
 * @offered No screen asks.
 */
export function useDeviceId(): typeof enabled | typeof disabled {
  const { deviceIdFeature } = useFeatures();
  const start = useCallback(
    () => initializeFromFeature(deviceIdFeature).catch(() => false),
    [deviceIdFeature],
  );
  const [isStarted] = useAnswer(start, false);
  return isStarted ? enabled : disabled;
}
