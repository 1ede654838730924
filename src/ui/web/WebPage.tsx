import { useImperativeHandle, useRef } from 'react';
import { links } from '@/platform/links';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { WebView, type WebViewHandle, type WebViewProps } from '@/platform/WebView';
import { ignore } from '@/services/helpers/ignore';
import { cameraAnswerScript, cameraFieldScript, cameraIsWanted, mayUseCamera } from './cameraFields';
import { isOfSameSite, isWebAddress } from './pageMessage';

/** A call, a letter or a text message. */
const isForSystem = (url: string) => /^(tel|mailto|sms):/i.test(url);

/** An iPhone also asks about the frames inside a page, of which some have no address of their own. */
const isLoadable = (url: string) => isWebAddress(url) || /^(about|blob):/i.test(url);

/** Of other addresses the web view asks the system whether it can open them, which phones deny without a look. */
const everyAddress = ['*'];

/** The screen tells of a failure. */
const noErrorPage = () => <></>;

interface WebPageProps extends WebViewProps {
  /** The phone has taken the page's memory back, mostly in the background. Only a new view shows it again. */
  onProcessEnd?: () => void;
}

/**
 * A web page inside the app: the one place that decides which addresses load, which go to the system and which are
 * refused. Messages count from the page that is shown, wherever its site has sent it, and from no other site's frame.
 */
export function WebPage({ ref, incognito = false, onProcessEnd, ...props }: WebPageProps) {
  const { source, injectedJavaScript = '' } = props;
  const view = useRef<WebViewHandle>(null);
  const shown = useRef('uri' in source ? source.uri : '');
  useImperativeHandle(ref, () => view.current as WebViewHandle);

  async function openCameraField(): Promise<void> {
    view.current?.injectJavaScript(cameraAnswerScript(await mayUseCamera()));
  }

  return (
    <WebView
      {...props}
      ref={view}
      injectedJavaScript={isAndroid ? cameraFieldScript + injectedJavaScript : injectedJavaScript}
      // Android has no private view: it would delete the cookies of all the others.
      incognito={incognito && isIOS}
      cacheEnabled={incognito ? false : props.cacheEnabled}
      // Android would load a link that wants a window of its own where nobody sees it.
      setSupportMultipleWindows={false}
      originWhitelist={everyAddress}
      renderError={noErrorPage}
      onRenderProcessGone={onProcessEnd}
      onContentProcessDidTerminate={onProcessEnd}
      onShouldStartLoadWithRequest={(request) => {
        if (isForSystem(request.url)) links.openURL(request.url).catch(ignore);
        return isLoadable(request.url) && props.onShouldStartLoadWithRequest?.(request) !== false;
      }}
      onNavigationStateChange={(page) => {
        shown.current = page.url;
        props.onNavigationStateChange?.(page);
      }}
      onMessage={(event) => {
        const { data, url } = event.nativeEvent;
        if (!isOfSameSite(url, shown.current)) return;
        if (data === cameraIsWanted) openCameraField().catch(ignore);
        else props.onMessage?.(event);
      }}
    />
  );
}
