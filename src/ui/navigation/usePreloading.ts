import { useEffect, useEffectEvent } from 'react';
import { isBrowser } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import type { RouteGroup } from './routeGroup';

/** How long the screen in sight has the network for itself, in milliseconds. */
const delay = 1500;

/** While the user reads a screen, the browser fetches the others of its group. A phone has them all. */
export function usePreloading(group: RouteGroup): void {
  const preload = useEffectEvent(async (isOpen: () => boolean) => {
    for (const { component } of group) {
      if (!isOpen()) return;
      await component.preload?.().catch(ignore);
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
