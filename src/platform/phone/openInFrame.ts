/** What a page of another origin may do: as much as in a phone's browser, but it can't lead the app itself away. */
const rules =
  'allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-modals allow-downloads';

export function openInFrame(frame: HTMLIFrameElement, address: string): void {
  if (new URL(address).origin !== window.location.origin) frame.setAttribute('sandbox', rules);
  frame.src = address;
}
