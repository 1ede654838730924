import { type RefObject, useRef } from 'react';
import type { WebViewScreenParams } from '@/config/routes/shell';
import { isAndroid } from '@/platform/operatingSystem';
import type { WebViewHandle, WebViewProps } from '@/platform/WebView';
import { type SsoMethod, useSso } from '@/services/account/useSso';
import { useTheme } from '../theme/ThemeProvider';
import { PageFrame, type PageLoad, type ReportError } from './PageFrame';
import { WebPage } from './WebPage';

interface PageProps extends Omit<WebViewProps, 'ref' | 'source' | 'onLoad' | 'onError'> {
  ref?: RefObject<WebViewHandle | null>;
  ssoMethod?: SsoMethod;
  /** False keeps the view on its page. */
  onUrlLoading?: (url: string) => boolean;
  isFullScreenVideoEnabled?: boolean;
}

interface WebViewScreenProps extends PageProps {
  route: { params: WebViewScreenParams };
  backgroundColor?: string;
  onError?: ReportError;
}

/** A web page inside the app, such as a legal document, a claim or the customer portal. */
export function WebViewScreen({ route, onError, ...page }: WebViewScreenProps) {
  const { lightBackground } = useTheme().colors;
  const { backgroundColor = lightBackground, ...props } = page;
  const { uri } = route.params;
  return (
    <PageFrame key={uri} onError={onError}>
      {(load) => <Page {...props} uri={uri} load={load} style={{ backgroundColor }} />}
    </PageFrame>
  );
}

/** A site that sends the user round in circles gets no more than these. */
const mostScripts = 5;

function Page({
  ref,
  uri,
  load,
  ssoMethod = 'none',
  onUrlLoading = () => true,
  isFullScreenVideoEnabled = false,
  ...props
}: PageProps & { uri: string; load: PageLoad }) {
  const ownView = useRef<WebViewHandle>(null);
  const view = ref ?? ownView;
  const scripts = useRef(0);
  const pages = useRef(0);
  const page = useSso(uri, ssoMethod, load.fail);
  if (!page.ssoReady) return null;

  const onLoad = (url: string) => {
    // The form that signs the user on has no address; the page that was asked for follows it.
    if (url.startsWith('about:')) return;
    pages.current += 1;
    load.succeed();
    if (!page.injectedJS || scripts.current >= mostScripts || !mayGetTokens(url, uri)) return;
    scripts.current += 1;
    view.current?.injectJavaScript(page.injectedJS);
  };

  const onError = (description: string, code: number) => {
    // Android also counts the page that didn't come, and leaves the last one for a message of its own.
    if (pages.current <= (isAndroid ? 1 : 0)) return load.fail(description, code);
    load.fail(description, code, () => {
      if (!isAndroid) return load.succeed();
      pages.current = 0;
      view.current?.goBack();
    });
  };

  return (
    <WebPage
      testID="web-view"
      allowsFullscreenVideo={isFullScreenVideoEnabled}
      onShouldStartLoadWithRequest={({ url }) => onUrlLoading(url)}
      {...props}
      ref={view}
      source={page.initialSource}
      onLoadProgress={({ nativeEvent }) => load.progress(nativeEvent.progress)}
      onLoad={({ nativeEvent }) => onLoad(nativeEvent.url)}
      onError={({ nativeEvent }) => onError(nativeEvent.description, nativeEvent.code)}
      onProcessEnd={() => load.fail('The phone has ended the page', 'ended')}
    />
  );
}

/** Without https anybody on the way could serve the page; only the local servers go without. */
function mayGetTokens(url: string, askedFor: string): boolean {
  const { origin, protocol, hostname } = new URL(url);
  const isSecure = protocol === 'https:' || hostname === 'localhost' || hostname === '127.0.0.1';
  return isSecure && origin === new URL(askedFor).origin;
}
