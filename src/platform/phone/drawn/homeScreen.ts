/*
 * Draws the home screen with the notices of the shared `tray` above two icons. The list is drawn
 * anew whenever `noticesChanged` reports, until the screen is erased. The app's icon closes the
 * screen at once; Settings first shows its own surface and closes this one when that is done.
 * There is no `onBack`, so Escape does nothing here.
 */
import { noticesChanged, openNotice, tray } from '../../pushMessaging/simulated';
import { Whitelabel } from '../../whitelabel';
import { type Shown, show } from '../screen';
import { element } from './element';
import { openModal } from './modal';

const style = `
dialog.phone.home { display: flex; flex-direction: column; justify-content: space-between; padding: 48px 20px; color: #fff;
  background: linear-gradient(160deg, #27416b, #6b4a7e 60%, #c0736a); }
.phone.home .notice { display: block; width: 100%; margin-bottom: 8px; padding: 12px 16px; border-radius: 16px;
  text-align: left; color: #1b1b1f; background: #fffffff0; }
.phone.home .notice b { display: block; font-weight: 600; }
.phone.home .apps { display: flex; justify-content: center; align-items: flex-start; }
.phone.home .app { width: 96px; text-align: center; font-size: 13px; }
.phone.home .app span { display: grid; place-items: center; width: 64px; height: 64px; margin: 0 auto 6px; font-size: 30px;
  border-radius: 16px; color: #27416b; background: #fff; }
`;

/**
 * The initial stands in for an icon and is hidden from screen readers, which would otherwise read
 * it before the name.
 */
const app = (name: string, onclick: () => void) =>
  element(
    'button',
    { className: 'app', onclick },
    element('span', { ariaHidden: 'true' }, name.charAt(0)),
    name,
  );

/** The app is in the background; its notices and its icon lead back. */
export function draw({ close }: Shown<'homeScreen'>): () => void {
  const list = element('div', { ariaLive: 'polite' });
  const drawNotices = () =>
    list.replaceChildren(
      ...tray.notices.map((message) =>
        element(
          'button',
          { className: 'notice', onclick: () => openNotice(message) },
          element('b', {}, message.notification?.title ?? Whitelabel.longName),
          message.notification?.body,
        ),
      ),
    );
  // Notices that are already in the tray have to be in the list before the screen opens.
  drawNotices();
  const stop = noticesChanged.listen(drawNotices);
  const erase = openModal(
    { className: 'home', label: 'Home screen', style },
    list,
    element(
      'div',
      { className: 'apps' },
      app(Whitelabel.longName, () => close(undefined)),
      app('Settings', () => void show('settings', {}).then(() => close(undefined))),
    ),
  );
  // Without `stop`, each later notice would still redraw a list that has left the page.
  return () => {
    stop();
    erase();
  };
}
