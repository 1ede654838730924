import { setItems } from 'expo-quick-actions';
import { nativeModule } from '../native/nativeModule';
import { isIOS } from '../operatingSystem';

/** The app's entries in the menu that its icon opens on the home screen. Each opens the link "shortcuts/<entry>". */
export interface Shortcuts {
  readonly WiFiSecurity: string;
  readonly SpeedCheck: string;
  /**
   * They take the place of the earlier ones.
   * @param titles by entry, in the user's language; English without them
   */
  addShortcut(shortcuts: readonly string[], titles?: Record<string, string>): void;
}

const looks: Record<string, { title: string; icon: string }> = {
  wifi_security: { title: 'Wi-Fi Security', icon: 'symbol:wifi' },
  speed_check: { title: 'Speed Check', icon: 'symbol:speedometer' },
};

const own = nativeModule<Shortcuts>('RNShortcut');

export const Shortcut: Shortcuts = {
  WiFiSecurity: own?.WiFiSecurity ?? 'wifi_security',
  SpeedCheck: own?.SpeedCheck ?? 'speed_check',
  addShortcut(shortcuts, titles = {}) {
    if (own) return own.addShortcut(shortcuts);
    const items = shortcuts.map((id) => ({
      id,
      title: titles[id] ?? looks[id]?.title ?? id,
      icon: isIOS ? looks[id]?.icon : undefined,
    }));
    // Some launchers have no such menu.
    setItems(items).catch(() => undefined);
  },
};
