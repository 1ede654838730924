import { element } from '../drawn/element';
import { identity, launchLink } from '../identity.web';
import { deskStyle } from './deskStyle';
import { makePanel, type SetUp } from './panel';

type PhoneWindow = Window & { phone?: unknown };

/**
 * Shows a phone on a desk, and a panel beside it. The app runs in a frame, so that it has a window of a phone's size;
 * this window only lends it its address, its title and its console.
 */
export function showDesk(): void {
  const address = new URL(window.location.href);
  if (launchLink) address.searchParams.set('link', launchLink);
  const screen = element('iframe', { title: 'Phone', src: address.href });
  const device = element('main', { className: 'device', ariaLabel: 'Simulated phone' }, screen);
  const phoneWindow = () => screen.contentWindow as PhoneWindow;

  let setUp: SetUp = {
    tenant: identity.tenant,
    os: identity.operatingSystem,
    locale: identity.locale ?? navigator.language,
  };
  const restart = (changes: Partial<SetUp>, isNew = false) => {
    show({ ...setUp, ...changes });
    phoneWindow().location.replace(`/?${new URLSearchParams({ ...setUp })}${isNew ? '&fresh' : ''}`);
  };
  const panel = makePanel({ onChange: restart, onNewPhone: () => restart({}, true) });

  function show(next: SetUp): void {
    setUp = next;
    device.dataset.os = next.os;
    panel.show(next);
  }

  function followPhone(): void {
    const page = screen.contentDocument;
    if (page?.readyState !== 'complete' || page.URL === 'about:blank') return;
    if (page.URL !== window.location.href) window.history.replaceState(null, '', page.URL);
    if (page.title !== document.title) document.title = page.title;
    const { brandColor } = page.documentElement.dataset;
    if (brandColor) document.body.style.setProperty('--brand', brandColor);
  }

  screen.addEventListener('load', () => {
    // `phone.restart()` may have set the phone up anew.
    const [start] = phoneWindow().performance.getEntriesByType('navigation');
    const asked = new URL(start?.name ?? address).searchParams;
    show({
      tenant: asked.get('tenant') ?? setUp.tenant,
      os: asked.get('os') ?? setUp.os,
      locale: asked.get('locale') ?? setUp.locale,
    });
    followPhone();
    // A phone's scroll bars take no room.
    screen.contentDocument?.head.append(element('style', {}, '* { scrollbar-width: none; }'));
    if (!panel.element.contains(document.activeElement)) screen.focus();
  });
  // No event tells of an address that a script has changed.
  setInterval(followPhone, 100);
  // This window's own simulated phone has no app on it, and must not take the name.
  Object.defineProperty(window, 'phone', { get: () => phoneWindow().phone, set: () => undefined });

  show(setUp);
  document.head.append(element('style', {}, deskStyle));
  document.body.replaceChildren(element('div', { className: 'desk' }, device, panel.element));
}
