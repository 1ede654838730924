import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';

interface Probes {
  navigation?: NavigationContainerRef<ParamListBase>;
  /** Requests, scripts and short timers that the page waits for. */
  pending: Set<unknown>;
  /** The elements of the controls in the last view. */
  controls: HTMLElement[];
}

declare global {
  interface Window {
    probes: Probes;
  }
}

/** Runs in the page, before the app: tells the walk which route is in front, and whether more is about to happen. */
export function installProbes(): void {
  const pending = new Set<unknown>();
  window.probes = { pending, controls: [] };

  // The navigation library announces its container here, for its own developer tools.
  const containers = new WeakMap();
  containers.set = (container, value) => {
    window.probes.navigation = container as Probes['navigation'];
    return WeakMap.prototype.set.call(containers, container, value);
  };
  Object.assign(window, { REACT_NAVIGATION_DEVTOOLS: containers });

  const { fetch, setTimeout, clearTimeout } = window;
  const longestPause = 600;
  Object.assign(window, {
    fetch(...request: Parameters<typeof fetch>) {
      pending.add(request);
      return fetch(...request).finally(() => pending.delete(request));
    },
    setTimeout(run: (...input: unknown[]) => void, delay = 0, ...input: unknown[]) {
      const timer = setTimeout(() => {
        pending.delete(timer);
        run(...input);
      }, delay);
      if (delay <= longestPause) pending.add(timer);
      return timer;
    },
    clearTimeout(timer: number) {
      pending.delete(timer);
      clearTimeout(timer);
    },
  });

  new MutationObserver((changes) => {
    for (const node of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
      if (!(node instanceof HTMLScriptElement) || !node.src) continue;
      pending.add(node);
      for (const end of ['load', 'error']) node.addEventListener(end, () => pending.delete(node));
    }
  }).observe(document, { childList: true, subtree: true });
}
