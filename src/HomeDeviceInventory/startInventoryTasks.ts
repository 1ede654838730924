import type { UnknownAction } from '@reduxjs/toolkit';
import type { Effect } from '@/services/store/appState';
import { runWatcherTask } from '@/services/store/watcherTasks';

let tasks: 'absent' | 'loading' | 'running' = 'absent';
let waiting: UnknownAction | undefined;

/** The watchers load with the first start of the inventory, which is then repeated for them. */
export const startInventoryTasks: Effect = async (dispatch, action) => {
  const { type } = action;
  if (tasks === 'running') return;
  if (type === 'REGISTRATION/UNREGISTER') waiting = undefined;
  if (type === 'GET_INITIAL_SETTINGS') waiting = action;
  else if (type !== 'CREATE_OR_GET_INVENTORY') return;
  if (tasks === 'loading') return;
  tasks = 'loading';
  try {
    await runWatcherTask((await import('./tasks/rootSaga')).rootSaga);
    tasks = 'running';
  } catch {
    // Its "Try Again" asks for the inventories, and so comes back here.
    tasks = 'absent';
    dispatch({ type: 'GET_INITIAL_SETTINGS_ERROR' });
    return;
  }
  if (waiting) dispatch(waiting);
  waiting = undefined;
};
