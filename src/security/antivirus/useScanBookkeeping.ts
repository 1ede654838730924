/*
 * Feeds the engine's events into the findings: a completed scan goes to onScanEnded, a deleted
 * file or a removed app becomes an action.
 */
import { useEffect } from 'react';
import { onScanEnded, onScanEndUnreadable } from './deviceScan';
import { findings } from './findings';
import { ActionType } from './scanRecord';
import {
  addDeleteFileEventListener,
  addScanCompleteListener,
  addUnInstallAppEventListener,
} from './sdkEvents';

/** The texts under this name, at any depth. */
const textsNamed = (name: string, payload: unknown): string[] =>
  typeof payload === 'object' && payload !== null
    ? Object.entries(payload).flatMap(([key, value]) =>
        key === name && typeof value === 'string' ? [value] : textsNamed(name, value),
      )
    : [];

/**
 * Doesn't rely on the payload's shape: a list of two objects with a filePath each gives two
 * actions, and a payload without that name gives none.
 */
const dispatchEach = (type: ActionType, name: string) => (payload: unknown) => {
  for (const value of textsNamed(name, payload)) void findings.dispatch({ type, value });
};

const subscribe = () => [
  addScanCompleteListener((result) => void onScanEnded(result).catch(onScanEndUnreadable)),
  addDeleteFileEventListener(dispatchEach(ActionType.DELETE_FILE, 'filePath')),
  addUnInstallAppEventListener(dispatchEach(ActionType.UNINSTALL_APP, 'packageName')),
];

let users = 0;
let subscriptions: ReturnType<typeof subscribe> = [];

/** Keeps the findings in step with the engine: each event counts once, however many components ask for this. */
export function useScanBookkeeping(): void {
  useEffect(() => {
    // Compared before counting up, so only the step from 0 to 1 subscribes. Leaving counts down
    // first, so only the step from 1 to 0 removes the listeners.
    if (users++ === 0) subscriptions = subscribe();
    return () => {
      if (--users === 0) for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
}
