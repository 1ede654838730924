import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { WebViewScreenParams } from '@/config/routes/shell';
import { localize } from '@/localization/localize';
import type { WebViewHandle, WebViewMessageEvent } from '@/platform/WebView';
import { useTimeout } from '@/services/helpers/useTimeout';
import { DarkButton } from '../buttons/PillButtons';
import { ScreenSpinner } from '../loading/LoadingSpinner';
import { ErrorView } from '../screen/ErrorView';
import { Uncovered } from '../screen/Uncovered';
import { useTheme } from '../theme/ThemeProvider';
import { pageTimeLimit } from './pageTimeLimit';
import { type ReportError, type SsoMethod, useSso } from './useSso';
import { WebPage } from './WebPage';

interface WebViewScreenProps {
  route: { params: WebViewScreenParams };
  ssoMethod?: SsoMethod;
  /** What the page says to the app: outside input. */
  onMessage?: (event: WebViewMessageEvent) => void;
  onError?: ReportError;
  /** What a failed load tells the user. */
  failureText?: string;
  /** False keeps the view on its page. */
  onUrlLoading?: (url: string) => boolean;
  applicationNameForUserAgent?: string;
  incognito?: boolean;
  isFullScreenVideoEnabled?: boolean;
}

/** A web page inside the app, such as a legal document, a claim or the customer portal. */
export function WebViewScreen(props: WebViewScreenProps) {
  const [tries, setTries] = useState(1);
  const { uri } = props.route.params;
  // Each try, and each address, begins with a new view and a new sign-on.
  return <Page key={`${tries} ${uri}`} {...props} onRetry={() => setTries(tries + 1)} />;
}

/** A site that sends the user round in circles gets no more than these. */
const mostScripts = 5;

function Page({
  route,
  ssoMethod = 'none',
  onMessage,
  onError,
  failureText = 'Please try again.',
  onUrlLoading = () => true,
  applicationNameForUserAgent,
  incognito = false,
  isFullScreenVideoEnabled = false,
  onRetry,
}: WebViewScreenProps & { onRetry: () => void }) {
  const { uri } = route.params;
  const { lightBackground, loadingIndicator } = useTheme().colors;
  const [state, setState] = useState<'Loading' | 'Loaded' | 'Error'>('Loading');
  const view = useRef<WebViewHandle>(null);
  const scripts = useRef(0);

  const fail: ReportError = (description, code) => {
    onError?.(description, code);
    setState('Error');
  };
  const page = useSso(uri, ssoMethod, fail);

  useTimeout(state === 'Loading', pageTimeLimit, () => fail('The page did not answer in time', 'timeout'));

  const onLoad = (url: string) => {
    // The form that signs the user on has no address; the page that was asked for follows it.
    if (url.startsWith('about:')) return;
    setState('Loaded');
    if (!page.ssoReady || !page.injectedJS || scripts.current >= mostScripts || !mayGetTokens(url, uri))
      return;
    scripts.current += 1;
    view.current?.injectJavaScript(page.injectedJS);
  };

  if (state === 'Error') {
    return (
      <View style={[styles.screen, styles.failure]}>
        <ErrorView message={failureText} />
        <DarkButton title={localize('BUTTON')('Retry')} style={styles.retry} onPress={onRetry} />
      </View>
    );
  }
  return (
    <Uncovered style={{ backgroundColor: lightBackground }}>
      {page.ssoReady && (
        <WebPage
          ref={view}
          testID="web-view"
          source={page.initialSource}
          style={{ backgroundColor: lightBackground }}
          incognito={incognito}
          allowsFullscreenVideo={isFullScreenVideoEnabled}
          applicationNameForUserAgent={applicationNameForUserAgent}
          onMessage={onMessage}
          onShouldStartLoadWithRequest={({ url }) => onUrlLoading(url)}
          onLoad={({ nativeEvent }) => onLoad(nativeEvent.url)}
          onError={({ nativeEvent }) => fail(nativeEvent.description, nativeEvent.code)}
        />
      )}
      {state === 'Loading' && (
        <ScreenSpinner
          color={loadingIndicator}
          style={[styles.cover, { backgroundColor: lightBackground }]}
        />
      )}
    </Uncovered>
  );
}

/** Without https anybody on the way could serve the page; only the local servers go without. */
function mayGetTokens(url: string, askedFor: string): boolean {
  const { origin, protocol, hostname } = new URL(url);
  const isSecure = protocol === 'https:' || hostname === 'localhost' || hostname === '127.0.0.1';
  return isSecure && origin === new URL(askedFor).origin;
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  failure: { alignItems: 'center', justifyContent: 'center' },
  retry: { width: '80%' },
  cover: { ...StyleSheet.absoluteFill, height: '100%' },
});
