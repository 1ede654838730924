/**
 * The app keeps entries of its own on top of the browser's history. Back takes one away, which is put back, and counts
 * as a press of the phone's button: what it does is the app's business alone. A spare one is there for fast fingers.
 */
const spare = 2;

/** Browsers drop the oldest of more entries, and the length tells no more of new ones. */
const mostEntries = 50;

/** A press that the app has no use for leads out of it, like the phone's. It may have been meant for a screen, so it takes two. */
const timeToLeave = 3000;

const heightShown = (): number => (window.history.state as { height?: number } | null)?.height ?? 0;

export function takeOverHistory(press: () => boolean): void {
  let top = heightShown();
  let shown = top;
  let length = window.history.length;
  let presses = 0;
  let unusedPress = Number.NEGATIVE_INFINITY;

  function cover(height: number): void {
    window.history.pushState({ height }, '');
    top = height;
    shown = height;
    length = window.history.length;
  }

  function pressOnce(): void {
    if (press()) return;
    const now = performance.now();
    if (now - unusedPress < timeToLeave) window.history.go(-top - 1);
    unusedPress = now;
  }

  while (top < spare) cover(top + 1);

  window.addEventListener('popstate', () => {
    const before = shown;
    shown = heightShown();
    if (shown < before) presses += 1;
    if (shown < top) return window.history.forward();
    for (; presses > 0; presses -= 1) pressOnce();
  });

  // A page in a frame adds entries for its own steps, and Back would take those first.
  const onFrameLoad = ({ target }: Event) => {
    if (!(target instanceof HTMLIFrameElement)) return;
    if (window.history.length > length || length >= mostEntries) cover(top + 2);
  };
  document.addEventListener('load', onFrameLoad, true);
}
