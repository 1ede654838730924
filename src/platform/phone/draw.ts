import type { Kind, Shown } from './screen';

/** Whether somebody sees what the simulated phone shows. Tests answer through `phone`. */
export const isDrawn: boolean = false;

/** Returns what takes the surface off the screen. */
export function draw<Name extends Kind>(_surface: Shown<Name>): () => void {
  return () => undefined;
}
