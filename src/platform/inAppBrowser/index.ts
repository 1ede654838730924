import { dismissBrowser, openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';
import { AppState } from 'react-native';

export interface InAppBrowserOptions {
  /** Background of the bars. */
  toolbarColor?: string;
  secondaryToolbarColor?: string;
  /** Buttons and texts in the bars (iPhone). */
  controlsColor?: string;
  dismissButtonStyle?: 'done' | 'close' | 'cancel';
  readerMode?: boolean;
  showTitle?: boolean;
  enableBarCollapsing?: boolean;
  enableDefaultShareMenuItem?: boolean;
}

export interface InAppBrowserResult {
  /** "cancel": the user closed it; "dismiss": the app did. */
  type: 'cancel' | 'dismiss';
}

export interface InAppBrowser {
  isAvailable(): Promise<boolean>;
  /** Resolves when the browser has been closed; rejects an address that isn't a web page's. */
  open(url: string, options?: InAppBrowserOptions): Promise<InAppBrowserResult>;
  /** Android lets only the user close it. */
  close(): Promise<void>;
}

function watchForReturn(): { hasReturned: Promise<void>; end(): void } {
  let end = () => {};
  const hasReturned = new Promise<void>((resolve) => {
    let hasLeft = false;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') hasLeft = true;
      else if (hasLeft) resolve();
    });
    end = () => subscription.remove();
  });
  return { hasReturned, end };
}

export const inAppBrowser: InAppBrowser = {
  isAvailable: async () => true,
  async open(url, options) {
    if (!/^https?:\/\//i.test(url)) throw new Error(`The browser can't show ${url}`);
    const { hasReturned, end } = watchForReturn();
    try {
      const presentationStyle = WebBrowserPresentationStyle.FULL_SCREEN;
      const { type } = await openBrowserAsync(url, { ...options, presentationStyle });
      if (type === 'locked') throw new Error('The browser is open already');
      // Android answers as soon as the browser opens. It is closed when the app is in front again.
      if (type === 'opened') await hasReturned;
      return { type: type === 'dismiss' ? 'dismiss' : 'cancel' };
    } finally {
      end();
    }
  },
  close: async () => void (await dismissBrowser()),
};
