import { nativeModule } from './phone/nativeModule';
import { remember } from './phone/remember';

/** The app's entries in the menu that its icon opens on the home screen. */
interface Shortcuts {
  readonly WiFiSecurity: string;
  readonly SpeedCheck: string;
  /** They take the place of the earlier ones. */
  addShortcut(shortcuts: readonly string[]): void;
}

const iconMenu = remember('iconMenu', () => ({ shortcuts: [] as readonly string[] }));

export const Shortcut: Shortcuts = nativeModule<Shortcuts>('RNShortcut') ?? {
  WiFiSecurity: 'wifi_security',
  SpeedCheck: 'speed_check',
  addShortcut: (shortcuts) => iconMenu.change({ shortcuts }),
};
