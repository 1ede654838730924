import type { ComponentType, ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebView as PhoneWebView } from 'react-native-webview';

export type WebViewSource = { uri: string } | { html: string };

export interface WebViewPage {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
  canGoForward: boolean;
}

interface WebViewEvent<Value> {
  nativeEvent: Value;
}

export type WebViewMessageEvent = WebViewEvent<{ data: string; url: string }>;
type WebViewErrorEvent = WebViewEvent<{ url: string; code: number; description: string }>;

export interface WebViewScroll {
  contentOffset: { x: number; y: number };
  contentSize: { width: number; height: number };
  layoutMeasurement: { width: number; height: number };
}

export interface WebViewHandle {
  /** Sends the page a message event: Android to its `document`, an iPhone to its `window`. */
  postMessage(text: string): void;
  injectJavaScript(script: string): void;
  goBack(): void;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  source: WebViewSource;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** Runs in every page that has loaded. */
  injectedJavaScript?: string;
  /** What the page hands to `window.ReactNativeWebView.postMessage`: outside input. */
  onMessage?: (event: WebViewMessageEvent) => void;
  onLoadStart?: (event: WebViewEvent<WebViewPage>) => void;
  onLoadProgress?: (event: WebViewEvent<{ progress: number }>) => void;
  /** The page has loaded. */
  onLoad?: (event: WebViewEvent<WebViewPage>) => void;
  /** The load has ended, whether it succeeded or failed. */
  onLoadEnd?: (event: WebViewEvent<WebViewPage>) => void;
  /** Android first says that the page has loaded. */
  onError?: (event: WebViewErrorEvent) => void;
  /** Android only: the page's process has ended, and the view stays blank. */
  onRenderProcessGone?: () => void;
  /** The same on an iPhone. */
  onContentProcessDidTerminate?: () => void;
  /** Lies over a page that didn't load, in place of the view's own. */
  renderError?: () => ReactElement;
  onNavigationStateChange?: (page: WebViewPage) => void;
  /** False keeps the view on its page. */
  onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
  onScroll?: (event: WebViewEvent<WebViewScroll>) => void;
  onTouchStart?: () => void;
  onTouchEnd?: () => void;
  onTouchCancel?: () => void;
  /** Addresses outside it go to the system, if that says that it can open them. */
  originWhitelist?: string[];
  /** Keeps no cookies or storage after the view has gone. Android deletes those of all views instead. */
  incognito?: boolean;
  cacheEnabled?: boolean;
  cacheMode?: 'LOAD_DEFAULT' | 'LOAD_NO_CACHE';
  applicationNameForUserAgent?: string;
  allowsFullscreenVideo?: boolean;
  allowsInlineMediaPlayback?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  javaScriptEnabled?: boolean;
  domStorageEnabled?: boolean;
  /** Android only: whether a link may open a window of its own, which the app then has to show. */
  setSupportMultipleWindows?: boolean;
}

export const WebView = PhoneWebView as unknown as ComponentType<WebViewProps>;
