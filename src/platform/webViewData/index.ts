import { nativeModule } from '../native/nativeModule';

/** What the pages in web views have left behind. */
export interface WebViewData {
  /** Removes their cookies, which ends their sessions. */
  clear(): Promise<void>;
}

type Cookies = typeof import('@preeternal/react-native-cookie-manager');

export const webViewData: WebViewData = nativeModule<WebViewData>('RNWebViewData') ?? {
  async clear() {
    const { default: cookies } = require('@preeternal/react-native-cookie-manager') as Cookies;
    // An iPhone keeps the cookies of web views apart from those of the app's requests.
    await cookies.clearAllStores();
  },
};
