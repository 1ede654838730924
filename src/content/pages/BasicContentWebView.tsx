import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { WebView, type WebViewMessageEvent, type WebViewScroll } from '@/platform/WebView';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isWebAddress } from '@/ui/web/pageMessage';

interface BasicContentWebViewProps {
  url: string;
  /** Also when the load has failed. */
  onContentLoad?: () => void;
  onScrollEnd?: () => void;
  /** Told whether a finger is on the page. */
  isScrolling?: (isTouched: boolean) => void;
  /** Only pages of the site of `url` get the script, and only they are heard. */
  injectedJavaScript?: string;
  onMessage?: (event: WebViewMessageEvent) => void;
}

const notAWebPage = localize('LABEL')("This page can't be opened.");

/** Without this, the web view would hand other schemes to the system before we are asked. */
const askAboutAll = ['*'];
/** An iPhone also asks about the empty frames inside a page. */
const mayLoad = ({ url }: { url: string }) => isWebAddress(url) || /^about:(blank|srcdoc)$/.test(url);

const isAtEnd = ({ contentOffset, layoutMeasurement, contentSize }: WebViewScroll) =>
  Math.round(contentOffset.y + layoutMeasurement.height) >= Math.round(contentSize.height);

export function BasicContentWebView(props: BasicContentWebViewProps) {
  const { url, injectedJavaScript: script, isScrolling } = props;
  const { webViewContainer: backgroundColor } = useTheme().colors;
  const [isLoading, setLoading] = useState(true);
  if (!isWebAddress(url)) return <ErrorView message={notAWebPage} />;

  const { origin } = new URL(url);
  return (
    <View style={[styles.view, { backgroundColor }]}>
      <WebView
        testID="content-web-view"
        source={{ uri: url }}
        style={{ backgroundColor }}
        incognito
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction
        originWhitelist={askAboutAll}
        onShouldStartLoadWithRequest={mayLoad}
        injectedJavaScript={
          script && `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`
        }
        onMessage={(event) => {
          const sender = event.nativeEvent.url;
          if (isWebAddress(sender) && new URL(sender).origin === origin) props.onMessage?.(event);
        }}
        onLoadEnd={() => {
          setLoading(false);
          props.onContentLoad?.();
        }}
        onScroll={({ nativeEvent }) => {
          if (isAtEnd(nativeEvent)) props.onScrollEnd?.();
        }}
        onTouchStart={() => isScrolling?.(true)}
        onTouchEnd={() => isScrolling?.(false)}
        onTouchCancel={() => isScrolling?.(false)}
      />
      {isLoading && <ScreenSpinner style={[styles.cover, { backgroundColor }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, height: '100%' },
});
