/*
 * Counts what a page still holds on to: listeners, running timers, store subscribers and watched
 * queries. watchTimers has to run before the app, since it replaces the window's timer functions
 * and keeps the ids of running timers in window.liveTimers, which the census reads later.
 * takeCensus asks from two sides: over a DevTools session for listeners, which page scripts cannot
 * list, and by a function run in the page for timers and for what React's providers hold.
 */
import type { ApolloClient } from '@apollo/client';
import type { CDPSession, Page } from '@playwright/test';

declare global {
  interface Window {
    liveTimers: Record<'timeouts' | 'intervals', Set<number>>;
  }
}

/** Runs in the page, before the app. */
export function watchTimers(): void {
  const { setTimeout, setInterval, clearTimeout } = window;
  const [timeouts, intervals] = [new Set<number>(), new Set<number>()];
  window.liveTimers = { timeouts, intervals };
  // Timeouts and intervals draw their ids from one pool, and browsers let either function clear
  // both kinds, so one replacement serves for both.
  const clear = (timer: number) => {
    timeouts.delete(timer);
    intervals.delete(timer);
    clearTimeout(timer);
  };
  Object.assign(window, {
    setTimeout(run: (...input: unknown[]) => void, delay?: number, ...input: unknown[]) {
      const timer = setTimeout(() => {
        // The id goes before the callback runs, so a callback that throws doesn't stay counted as
        // waiting.
        timeouts.delete(timer);
        run(...input);
      }, delay);
      timeouts.add(timer);
      return timer;
    },
    setInterval(run: () => void, delay?: number, ...input: unknown[]) {
      const timer = setInterval(run, delay, ...input);
      intervals.add(timer);
      return timer;
    },
    clearTimeout: clear,
    clearInterval: clear,
  });
}

/** What is waiting for something in the page, by kind. */
export async function takeCensus(page: Page): Promise<Record<string, number>> {
  const session = await page.context().newCDPSession(page);
  const census = {
    'window listeners': await countListenersOn(session, 'window'),
    'document listeners': await countListenersOn(session, 'document'),
    'listeners of facilities, storage and features': await countListenersInSets(session),
    ...(await page.evaluate(countInApp)),
  };
  await session.detach();
  return census;
}

async function countListenersOn(session: CDPSession, expression: string): Promise<number> {
  const { objectId = '' } = (await session.send('Runtime.evaluate', { expression })).result;
  return (await session.send('DOMDebugger.getEventListeners', { objectId })).listeners.length;
}

/** Every emitter of the app and of the simulated phone keeps its listeners in a set. The browser finds the living ones. */
async function countListenersInSets(session: CDPSession): Promise<number> {
  const { objectId = '' } = (await session.send('Runtime.evaluate', { expression: 'Set.prototype' })).result;
  const { objects } = await session.send('Runtime.queryObjects', { prototypeObjectId: objectId });
  function count(this: unknown[]): number {
    // The query also yields objects that merely inherit from Set.prototype, such as instances of
    // subclasses; only direct ones are spread.
    const entries = this.flatMap((set) =>
      Object.getPrototypeOf(set) === Set.prototype ? [...(set as Set<never>)] : [],
    );
    // A listener is held bare or in an entry's listener field: f, { listener: g }, null and 5
    // count as 2.
    return entries.filter(
      (entry: { listener?: unknown } | null) => typeof (entry?.listener ?? entry) === 'function',
    ).length;
  }
  // The function travels as source text and runs with the array of found objects as this, so it
  // can use nothing from the surrounding scope.
  const functionDeclaration = String(count);
  const { result } = await session.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration,
  });
  return result.value;
}

interface Fiber {
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: {
    value?: { client?: ApolloClient; subscription?: { getListeners(): { get(): unknown[] } } };
  } | null;
}

/** Runs in the page. The store's and the gateway's providers are found in React's tree. */
function countInApp(): Record<string, number> {
  const provided: NonNullable<Fiber['memoizedProps']>['value'][] = [];
  const visit = (first: Fiber | null) => {
    for (let fiber = first; fiber; fiber = fiber.sibling) {
      provided.push(fiber.memoizedProps?.value);
      visit(fiber.child);
    }
  };
  // React keeps its root under a key with a random ending, hence the search by prefix.
  const [, root] =
    Object.entries(document.querySelector('#root') ?? {}).find(([key]) =>
      key.startsWith('__reactContainer'),
    ) ?? [];
  visit((root as { stateNode: { current: Fiber } }).stateNode.current);
  const store = provided.find((value) => value?.subscription)?.subscription;
  const client = provided.find((value) => value?.client)?.client;
  if (!store || !client) throw new Error('The store or the client is no longer found.');
  return {
    'store subscribers': store.getListeners().get().length,
    'watched queries': client.getObservableQueries('all').size,
    timeouts: window.liveTimers.timeouts.size,
    intervals: window.liveTimers.intervals.size,
  };
}
