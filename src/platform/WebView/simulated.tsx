import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { WebViewProps } from '.';

/** Tests raise the page's events on it: `fireEvent(view, 'message', { nativeEvent: { data, url } })`. */
export const WebView = View as unknown as ComponentType<WebViewProps>;
