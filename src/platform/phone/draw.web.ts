/*
 * Draws a surface with the module for its kind, loaded on first use. Since loading takes time,
 * draw returns the function that erases before anything is on the screen.
 */
import type { Kind, Shown } from './screen';

export const isDrawn = true;

type Drawing<Name extends Kind> = { draw(surface: Shown<Name>): () => void };

/** Nothing of this is needed before the phone shows it. */
const drawings: { [Name in Kind]: () => Promise<Drawing<Name>> } = {
  dialog: () => import('./drawn/dialog'),
  browser: () => import('./drawn/browser'),
  shareSheet: () => import('./drawn/shareSheet'),
  settings: () => import('./drawn/settings'),
  otherApp: () => import('./drawn/otherApp'),
  hardwareTest: () => import('./drawn/hardwareTest'),
  supportSession: () => import('./drawn/supportSession'),
  homeScreen: () => import('./drawn/homeScreen'),
};

export function draw<Name extends Kind>(surface: Shown<Name>): () => void {
  // Closing can come before the module has loaded. There is nothing to erase yet, so the flag
  // keeps the late drawing from appearing with nobody left to remove it.
  let isClosed = false;
  let erase: (() => void) | undefined;
  void drawings[surface.kind]().then((drawing: Drawing<Name>) => {
    if (!isClosed) erase = drawing.draw(surface);
  });
  return () => {
    isClosed = true;
    // Does nothing if the surface was never drawn.
    erase?.();
  };
}
