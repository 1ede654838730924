import { inAppBrowser as simulated } from './phone/inAppBrowser';
import { isSimulated } from './phone/isSimulated';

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
  close(): Promise<void>;
}

function onPhone(): InAppBrowser {
  const browser = require('expo-web-browser') as typeof import('expo-web-browser');
  return {
    isAvailable: async () => true,
    async open(url, options) {
      const { type } = await browser.openBrowserAsync(url, {
        ...options,
        presentationStyle: browser.WebBrowserPresentationStyle.FULL_SCREEN,
      });
      return { type: type === 'dismiss' ? 'dismiss' : 'cancel' };
    },
    close: async () => void (await browser.dismissBrowser()),
  };
}

export const inAppBrowser = isSimulated ? simulated : onPhone();
