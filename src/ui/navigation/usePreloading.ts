import { useEffect, useEffectEvent } from 'react';
import { isBrowser } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import type { Preloadable } from './lazyScreen';

/** How long the screen in sight has the network for itself, in milliseconds. */
const delay = 1500;

/** While the user reads a screen, the browser fetches those that may come next. A phone has them all. */
export function usePreloading(next: readonly Preloadable[]): void {
  const preload = useEffectEvent(async (isOpen: () => boolean) => {
    for (const screen of next) {
      if (!isOpen()) return;
      await screen.preload?.().catch(ignore);
    }
  });
  useEffect(() => {
    if (!isBrowser) return;
    let isOpen = true;
    const timer = setTimeout(() => preload(() => isOpen), delay);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  }, []);
}
