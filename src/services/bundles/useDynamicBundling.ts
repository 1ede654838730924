import { useEffect, useState } from 'react';
import { useFeatures } from '../features/features';

export interface DynamicBundlingGroup {
  /** The experiment group chooses its services; the control group gets the default bundle. */
  group: 'experiment' | 'control';
  selectedServices: readonly string[];
}

/** Undefined at the first drawing, and for an install without service bundles. An equal record is no new value. */
export function useDynamicBundling(): DynamicBundlingGroup | undefined {
  const feature = useFeatures().dynamicBundleFeature;
  const [held, setHeld] = useState<DynamicBundlingGroup>();
  useEffect(() => {
    const next: DynamicBundlingGroup | undefined = feature
      ? { group: feature.experiment ? 'experiment' : 'control', selectedServices: feature.selectedServices }
      : undefined;
    if (JSON.stringify(next) !== JSON.stringify(held)) setHeld(next);
  }, [feature, held]);
  return held;
}
