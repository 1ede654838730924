/*
 * Keeps the app's shortcuts in remembered state in place of an icon menu, and lets the controls
 * read them back.
 */
import { remember } from '../phone/remember';
import type { Shortcuts } from '.';

const iconMenu = remember('iconMenu', () => ({ shortcuts: [] as readonly string[] }));

export const Shortcut: Shortcuts = {
  WiFiSecurity: 'wifi_security',
  SpeedCheck: 'speed_check',
  // Only the entries are kept; titles passed along are ignored.
  addShortcut: (shortcuts) => iconMenu.change({ shortcuts }),
};

/** A tap on one is a link: `phone.openLink('quenby://shortcuts/speed_check')` */
export const controls = { published: () => iconMenu.get().shortcuts };
