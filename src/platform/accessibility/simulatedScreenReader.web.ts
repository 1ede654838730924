let region: HTMLElement | undefined;
let emptying: ReturnType<typeof setTimeout> | undefined;
/** Long enough for every screen reader to notice a text, in milliseconds. */
const stay = 1000;

/** Says a text through a live region that only the browser's screen reader notices. */
export function speak(text: string): void {
  if (!region) {
    region = document.createElement('div');
    region.setAttribute('aria-live', 'polite');
    region.setAttribute('role', 'status');
    region.style.cssText =
      'position:fixed;width:1px;height:1px;overflow:hidden;clip-path:inset(50%);white-space:nowrap';
    document.body.append(region);
  }
  const line = document.createElement('p');
  line.textContent = text;
  // A new line is read also when it repeats the last one.
  region.replaceChildren(line);
  // Left there, it would be found at the end of every screen.
  clearTimeout(emptying);
  emptying = setTimeout(() => region?.replaceChildren(), stay);
}

export function moveFocus(element: unknown): void {
  if (!(element instanceof HTMLElement)) return;
  element.focus();
  if (document.activeElement === element) return;
  element.tabIndex = -1;
  element.focus();
}
