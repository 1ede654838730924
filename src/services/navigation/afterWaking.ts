import { appState } from '@/platform/appState';

/** For a tap outside the app. One that isn't in the background has just been started by it, and needs time for its tabs. */
export function afterWaking(open: () => void): void {
  setTimeout(open, appState.current() === 'background' ? 100 : 2000);
}
