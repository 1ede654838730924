import { isSimulated } from './phone/isSimulated';
import { nativeModule } from './phone/nativeModule';
import { standIn } from './phone/standIn';

/** What the pages in web views have left behind. */
export interface WebViewData {
  /** Removes the cache and the cookies. */
  clear(): Promise<void>;
}

/** Android's web views share their cookies with the app's requests. */
const onPhone: WebViewData = {
  clear: () =>
    new Promise((resolve) => {
      const { Networking } = require('react-native') as typeof import('react-native');
      Networking.clearCookies(() => resolve());
    }),
};

/** A browser keeps the cookies of embedded pages out of the app's reach; they end with their visit. */
const simulated: WebViewData = standIn('webViewData', { clear: () => undefined }, 10);

export const webViewData: WebViewData =
  nativeModule<WebViewData>('RNWebViewData') ?? (isSimulated ? simulated : onPhone);
