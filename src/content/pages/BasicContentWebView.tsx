/*
 * Shows one web page and turns the web view's raw events into plain callbacks for loading,
 * scrolling, touch and messages. An address that isn't a web address gets an error view instead.
 * The reader can follow links to other sites, so the script compares the origin inside the page,
 * and each message is checked by its sender's address.
 */
import { localize } from '@/localization/localize';
import type { WebViewMessageEvent, WebViewScroll } from '@/platform/WebView';
import { ErrorView } from '@/ui/screen/ErrorView';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { isOfSameSite, isWebAddress } from '@/ui/web/pageMessage';
import { WebViewScreen } from '@/ui/web/WebViewScreen';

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

/**
 * Offsets can be fractions, hence the rounding. In a view 600 high on a page of 1000, an offset of
 * 399.6 counts as the end and 399 doesn't.
 */
const isAtEnd = ({ contentOffset, layoutMeasurement, contentSize }: WebViewScroll) =>
  Math.round(contentOffset.y + layoutMeasurement.height) >= Math.round(contentSize.height);

export function BasicContentWebView(props: BasicContentWebViewProps) {
  const { url, injectedJavaScript: script, isScrolling } = props;
  const { webViewContainer } = useTheme().colors;
  if (!isWebAddress(url)) return <ErrorView message={notAWebPage} />;

  // The URL constructor throws on text it can't parse, so this has to stay below the check above.
  const { origin } = new URL(url);
  return (
    <WebViewScreen
      testID="content-web-view"
      route={{ params: { uri: url } }}
      backgroundColor={webViewContainer}
      incognito
      isFullScreenVideoEnabled
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction
      injectedJavaScript={script && `if (location.origin === ${JSON.stringify(origin)}) { ${script} } true;`}
      onMessage={(event) => {
        if (isOfSameSite(event.nativeEvent.url, url)) props.onMessage?.(event);
      }}
      onLoadEnd={() => props.onContentLoad?.()}
      onScroll={({ nativeEvent }) => {
        // Each scroll event at the end calls this again, so the owner must cope with repeats.
        if (isAtEnd(nativeEvent)) props.onScrollEnd?.();
      }}
      onTouchStart={() => isScrolling?.(true)}
      onTouchEnd={() => isScrolling?.(false)}
      onTouchCancel={() => isScrolling?.(false)}
    />
  );
}
