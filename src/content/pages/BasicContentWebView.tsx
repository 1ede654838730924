import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import type { WebViewMessageEvent, WebViewScroll } from '@/platform/WebView';
import { ScreenSpinner } from '@/ui/loading/LoadingSpinner';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isOfSameSite, isWebAddress } from '@/ui/web/pageMessage';
import { WebPage } from '@/ui/web/WebPage';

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
      <WebPage
        testID="content-web-view"
        source={{ uri: url }}
        style={{ backgroundColor }}
        incognito
        allowsFullscreenVideo
        allowsInlineMediaPlayback
        mediaPlaybackRequiresUserAction
        injectedJavaScript={
          script && `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`
        }
        onMessage={(event) => {
          if (isOfSameSite(event.nativeEvent.url, url)) props.onMessage?.(event);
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
