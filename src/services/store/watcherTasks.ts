import type { Middleware } from '@reduxjs/toolkit';
import type { Saga } from 'redux-saga';
import { storePromise } from '../appStore';

type Dispatch = (action: unknown) => unknown;

let attachRunner: (runner: Middleware) => void;

/** Passes actions through the runner of watcher tasks once there is one, and until then straight on. */
export const watcherTasks: Middleware = (store) => (next) => {
  let pass: Dispatch = next;
  attachRunner = (runner) => {
    pass = runner(store)(pass);
  };
  return (action) => pass(action);
};

/** Starts a feature's watchers, which run as long as the app. Their runner is loaded for the first of them. */
export async function runWatcherTask(task: Saga): Promise<void> {
  const { default: createRunner } = await import('redux-saga');
  await storePromise;
  const runner = createRunner();
  attachRunner(runner);
  runner.run(task);
}
