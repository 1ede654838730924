import { type ComponentType, useEffect, useState } from 'react';
import type { Features } from '@/config/features/featureTypes';
import { useIsRegistered } from '@/services/appStore';
import { useFeatures } from '@/services/features/features';
import { firstScreenShown } from '@/services/navigation/firstScreenShown';

/** A listener that is loaded and mounted only while the install is registered and has this feature. */
export function whileOffered(feature: keyof Features, load: () => Promise<ComponentType>): ComponentType {
  return () => {
    const isRegistered = useIsRegistered();
    return isRegistered && <WithFeature feature={feature} load={load} />;
  };
}

/** What nobody sees doesn't hold up the screen that is being drawn. */
async function afterFirstScreen<Loaded>(load: () => Promise<Loaded>): Promise<Loaded> {
  await firstScreenShown();
  return load();
}

function WithFeature({ feature, load }: { feature: keyof Features; load: () => Promise<ComponentType> }) {
  const isOffered = Boolean(useFeatures()[feature]);
  const [Listener, setListener] = useState<ComponentType>();
  useEffect(() => {
    if (!isOffered) return;
    afterFirstScreen(load).then(
      (loaded) => setListener(() => loaded),
      (error) => console.error(`The listeners of ${feature} could not be loaded:`, error),
    );
  }, [isOffered, feature, load]);
  return isOffered && Listener && <Listener />;
}
