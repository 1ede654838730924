/*
 * Takes the user out of the app: the address is recorded first, then a surface covers the app,
 * which counts as in the background until that surface closes.
 */
import { isDrawn } from './draw';
import { presence } from './presence';
import { received } from './received';
import { type Kind, type Surfaces, show } from './screen';

/** Another app comes to the front until the user returns. */
async function visit<Name extends Kind>(kind: Name, shows: Surfaces[Name]['shows']): Promise<void> {
  // When nothing is drawn the app stays active, and only the record tells of the visit.
  if (!isDrawn) return;
  presence.change('background');
  await show(kind, shows);
  presence.change('active');
}

export function openOutside(url: string): void {
  received.opened.push(url);
  void visit('otherApp', { url });
}

export function openSettingsPage(): void {
  received.opened.push('app-settings:');
  void visit('settings', {});
}
