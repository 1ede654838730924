/*
 * Draws the in-app browser as a modal with a bar and a page area. The page is first tested for
 * being reachable; then either a frame opens it or a failure with a reload button takes its place.
 * Both the dismiss button and the back press end in close('cancel'), while the returned function,
 * from openModal, takes the drawing away.
 */
import { isIOS } from '../../operatingSystem';
import { openInFrame } from '../openInFrame';
import { failureToReach } from '../reach';
import type { Shown } from '../screen';
import { browserStyle } from './browserStyle';
import { element } from './element';
import { openModal } from './modal';
import { readableOn } from './readableOn';

/**
 * Used on iOS alone, where the caller's options pick the word and 'done' is the default; elsewhere
 * the button shows a cross.
 */
const dismissLabels = { done: 'Done', close: 'Close', cancel: 'Cancel' };

/** The phone's own browser over the app: a bar with the address, and the page. */
export function draw({ shows: { url, options }, close }: Shown<'browser'>): () => void {
  // An address that isn't absolute makes this throw before anything is drawn. The host keeps a
  // port, as in localhost:3000.
  const { host } = new URL(url);
  const page = element('div', { className: 'page' });
  const dismiss = element(
    'button',
    { className: 'dismiss', ariaLabel: 'Close browser', onclick: () => close('cancel') },
    isIOS ? dismissLabels[options.dismissButtonStyle ?? 'done'] : '✕',
  );
  const bar = element(
    'header',
    {},
    dismiss,
    element('div', { className: 'address', title: url }, host),
    element('a', { href: url, target: '_blank', rel: 'noopener', ariaLabel: 'Open in a new tab' }, '↗'),
  );
  const { toolbarColor, controlsColor } = options;
  if (toolbarColor) {
    bar.style.background = toolbarColor;
    // The caller's colour for the controls counts only on iOS, and only together with a toolbar
    // colour. Otherwise the text colour is worked out from the background.
    bar.style.color = (isIOS && controlsColor) || readableOn(toolbarColor);
  }

  // Also runs for “Reload”, so it starts by replacing whatever the last attempt left, be it a
  // failure or a page.
  const load = async () => {
    page.replaceChildren(
      element('div', { className: 'progress', role: 'progressbar', ariaLabel: 'Loading' }),
    );
    const failure = await failureToReach(url);
    if (failure) return page.replaceChildren(...failurePage(host, failure.description, () => void load()));
    const frame = element('iframe', { title: host });
    page.append(frame);
    // Added after the frame is in the page, since inserting an empty frame can fire load for its
    // blank document, and before openInFrame, so that the real page's load isn't missed.
    frame.addEventListener('load', () => page.querySelector('.progress')?.remove());
    openInFrame(frame, url);
  };
  void load();

  return openModal(
    { className: 'browser', label: `Browser, ${host}`, style: browserStyle, onBack: () => close('cancel') },
    bar,
    page,
  );
}

/**
 * Returns a list, so that the caller can spread it into replaceChildren. The alert role has screen
 * readers announce the failure when it appears.
 */
const failurePage = (host: string, reason: string, retry: () => void) => [
  element(
    'div',
    { className: 'failure', role: 'alert' },
    element('h2', {}, 'This page can’t be reached'),
    element('p', {}, host),
    element('p', { className: 'reason' }, reason),
    element('button', { onclick: retry }, 'Reload'),
  ),
];
