/*
 * Lets components follow the window and screen sizes as an external store, with one shared
 * snapshot for all of them.
 */
import { useSyncExternalStore } from 'react';
import { Dimensions, type ScaledSize } from 'react-native';

interface Sizes {
  window: ScaledSize;
  screen: ScaledSize;
}

const read = (): Sizes => ({ window: Dimensions.get('window'), screen: Dimensions.get('screen') });

let sizes = read();

/**
 * Keeps the old object until a size is replaced. React compares snapshots by identity, so a new
 * object at each call would render without end.
 */
function currentSizes(): Sizes {
  const now = read();
  if (now.window !== sizes.window || now.screen !== sizes.screen) sizes = now;
  return sizes;
}

function subscribe(onChange: () => void) {
  const subscription = Dimensions.addEventListener('change', onChange);
  return () => subscription.remove();
}

/** The sizes of the window and the screen, at every moment. */
export const useDimensions = (): Sizes => useSyncExternalStore(subscribe, currentSizes, currentSizes);
