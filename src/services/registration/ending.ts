import { storageKeys } from '@/config/storageKeys';
import { keyValueStore } from '@/platform/keyValueStore';
import { ignore } from '../helpers/ignore';

export interface SdkStopper {
  name: string;
  stop(): Promise<unknown>;
}

/** What ends the vendors' and the features' knowledge of the user, in the order in which it runs. */
export interface SdkTeardown {
  /** Started first; nobody waits for them or hears of their failure. */
  atOnce: readonly SdkStopper[];
  /** A sign-out runs them while the phone still has the user's data, and stops when one fails. */
  beforeWipe: readonly SdkStopper[];
  /** Once the registration has ended. All run, whatever fails. */
  afterWipe: readonly SdkStopper[];
}

let load: (() => Promise<SdkTeardown>) | undefined;

/** The list names features, so the app hands it in. */
export function provideTeardown(loadList: () => Promise<SdkTeardown>): void {
  load = loadList;
}

export const loadTeardown = (): Promise<SdkTeardown> =>
  load?.() ?? Promise.reject(new Error('The store has not been built'));

/** How a registration ends: at the user's wish, or because the gateway no longer allows it. */
export type Ending = 'signOut' | 'unregister';

/** Stored from the first step to the last, so that a start can finish what the last run has begun. */
export const begunEnding = {
  read: async () => (await keyValueStore.getItem(storageKeys.begunEnding)) as Ending | null,
  // A phone without any space left can still be signed out.
  write: (ending: Ending) => keyValueStore.setItem(storageKeys.begunEnding, ending).catch(ignore),
  remove: () => keyValueStore.removeItem(storageKeys.begunEnding).catch(ignore),
};

let running: { ending: Ending; work: Promise<void> } | undefined;

export const isSigningOut = (): boolean => running?.ending === 'signOut';

/** Whoever registers waits for this: a late step would hit the new user, or leave them the last one's identity. */
export const teardownSettled = async (): Promise<void> => running?.work.catch(ignore);

/** One ending at a time. A second sign-out joins the first. */
export function runEnding(ending: Ending, steps: () => Promise<void>): Promise<void> {
  if (running?.ending === 'signOut') return running.work;
  const work = (running ? teardownSettled().then(steps) : steps()).finally(() => {
    if (running?.work === work) running = undefined;
  });
  running = { ending, work };
  return work;
}

let signIn: Promise<unknown> = Promise.resolve();

/** Runs a sign-in or a sign-up, which may replace the registration. */
export function runSignIn<Result>(attempt: () => Promise<Result>): Promise<Result> {
  const work = attempt();
  signIn = work.catch(ignore);
  return work;
}

/** The end of a refused registration waits for this: it may have been replaced by then. */
export const signInSettled = () => signIn;
