import { Linking } from 'react-native';
import { launchingShortcut, onShortcut } from '../shortcuts/shortcutLinks';

export interface Links {
  /** The link that started the app. */
  getInitialURL(): Promise<string | null>;
  /** Links that arrive while the app runs. Returns the end of the subscription. */
  onUrl(listener: (url: string) => void): () => void;
  /** Rejects an empty or malformed address. */
  canOpenURL(url: string): Promise<boolean>;
  openURL(url: string): Promise<void>;
  /** The app's own page in the phone's settings. */
  openSettings(): Promise<void>;
}

export const links: Links = {
  getInitialURL: async () => (await Linking.getInitialURL()) ?? launchingShortcut(),
  onUrl(listener) {
    const subscriptions = [Linking.addEventListener('url', ({ url }) => listener(url)), onShortcut(listener)];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  },
  canOpenURL: (url) => Linking.canOpenURL(url),
  openURL: async (url) => void (await Linking.openURL(url)),
  openSettings: () => Linking.openSettings(),
};
