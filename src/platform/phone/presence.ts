import type { AppStateName } from '../appState';
import { onTop, show } from './screen';
import { signal } from './signal';

const changed = signal<AppStateName>();
let state: AppStateName = 'active';

/** Whether the app is in front. */
export const presence = {
  current: (): AppStateName => state,
  onChange: changed.listen,
  change(next: AppStateName): void {
    if (next === state) return;
    state = next;
    changed.emit(next);
  },
};

/** Resolves once the app is in front. */
export async function inFront(): Promise<void> {
  while (state !== 'active') await new Promise<unknown>((resolve) => changed.listen(resolve));
}

/** The user goes to the home screen, and comes back with a tap on the app. */
export async function leaveApp(): Promise<void> {
  if (onTop('homeScreen')) return;
  presence.change('background');
  await show('homeScreen', {});
  presence.change('active');
}

export const returnToApp = (): void => onTop('homeScreen')?.close(undefined);

const page = globalThis.document as Document | undefined;
page?.addEventListener?.('visibilitychange', () => {
  presence.change(page.hidden || onTop('homeScreen') ? 'background' : 'active');
});
