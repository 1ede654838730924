import { isAndroid } from '../operatingSystem';
import { openInFrame } from '../phone/openInFrame';
import { failureToReach, type LoadFailure, unreachable } from '../phone/reach';
import type { WebViewHandle, WebViewPage, WebViewProps } from '.';
import { onProcessEnd } from './simulatedProcess';

/** A page of the app's own origin, whose window can be reached. */
type OwnWindow = Window & typeof globalThis & { ReactNativeWebView?: { postMessage(text: unknown): void } };

type Properties = () => WebViewProps;

export type Page = WebViewHandle & { leave(): void };

const channel =
  '<script>window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), "*") }</script>';

/** Loads a page into the frame and plays a web view's part towards it: events, messages, scripts, refused links. */
export function showPage(frame: HTMLIFrameElement, properties: Properties): Page {
  const { source } = properties();
  let address = 'uri' in source ? new URL(source.uri, window.location.href).href : 'about:srcdoc';
  /** What was shown, up to now. The browser's history belongs to the app. */
  const visited: string[] = [];
  /**
   * Android shows a message of its own when the next page doesn't come, and its way back leads to the page that was
   * there. But at the page's own address, as where a form is sent to it, the message takes the page's place.
   */
  let hasLeftPage = false;
  let isLeft = false;
  let connecting: ReturnType<typeof setInterval> | undefined;

  /** Nothing while another origin's page is shown. */
  function ownWindow(): OwnWindow | undefined {
    try {
      const page = frame.contentWindow as OwnWindow | null;
      return page?.document ? page : undefined;
    } catch {
      return undefined;
    }
  }

  function shownAddress(): string {
    const shown = ownWindow()?.location.href;
    return !shown || shown === 'about:blank' ? address : shown;
  }

  function describe(loading: boolean): WebViewPage {
    const page = ownWindow();
    const title = page?.document.title ?? '';
    return {
      url: loading ? address : shownAddress(),
      title,
      loading,
      canGoBack: visited.length > 1,
      canGoForward: false,
    };
  }

  function startLoading(): void {
    const page = describe(true);
    properties().onLoadStart?.({ nativeEvent: page });
    properties().onNavigationStateChange?.(page);
  }

  function endLoading(failure?: LoadFailure): void {
    const page = describe(false);
    if (!failure || isAndroid) properties().onLoad?.({ nativeEvent: page });
    if (failure) properties().onError?.({ nativeEvent: { url: page.url, ...failure } });
    properties().onLoadEnd?.({ nativeEvent: page });
    properties().onNavigationStateChange?.(page);
  }

  const receive = (text: unknown, url = shownAddress()) =>
    queueMicrotask(() => isLeft || properties().onMessage?.({ nativeEvent: { data: String(text), url } }));

  /** Gives a new document its channel to the app. */
  function connect(): void {
    const page = ownWindow();
    if (!page || page.ReactNativeWebView) return;
    page.ReactNativeWebView = { postMessage: (text) => receive(text) };
  }

  /** Nobody knows the length of a page on its way, so its share only nears the whole. */
  function reportProgress(): void {
    const { length } = ownWindow()?.document.documentElement?.textContent ?? '';
    properties().onLoadProgress?.({ nativeEvent: { progress: 1 - 1 / (1 + length) } });
  }

  /** A page may want to speak before it has loaded. */
  function connectSoon(): void {
    clearInterval(connecting);
    connecting = setInterval(() => {
      connect();
      reportProgress();
    });
    frame.addEventListener('load', () => clearInterval(connecting), { once: true });
  }

  const mayOpen = (url: string) => properties().onShouldStartLoadWithRequest?.({ url }) !== false;

  /** A phone keeps its page, and what was typed there, until the next one answers. */
  async function follow(event: Event, url: string, go: () => void): Promise<void> {
    if (event.defaultPrevented) return;
    event.preventDefault();
    if (!mayOpen(url)) return;
    const failure = await failureToReach(url);
    if (isLeft) return;
    if (failure) {
      hasLeftPage = isAndroid && url !== shownAddress();
      if (isAndroid && !hasLeftPage) frame.contentDocument?.body.replaceChildren('Webpage not available');
      return endLoading(failure);
    }
    address = url;
    go();
  }

  function watch(page: OwnWindow): void {
    const { document } = page;
    document.addEventListener('click', (event) => {
      const link = (event.target as Element).closest?.<HTMLAnchorElement>('a[href]');
      if (link) void follow(event, link.href, () => page.location.assign(link.href));
    });
    document.addEventListener('submit', (event) => {
      const form = event.target as HTMLFormElement;
      void follow(event, form.action, () => form.submit());
    });
    document.addEventListener('pointerdown', () => properties().onTouchStart?.());
    // A finger that scrolls ends no pointer event, only its touch.
    for (const end of ['mouseup', 'dragend', 'touchend', 'touchcancel']) {
      document.addEventListener(end, () => properties().onTouchEnd?.());
    }
    document.addEventListener('scroll', () => {
      const { scrollLeft, scrollTop, scrollWidth, scrollHeight, clientWidth, clientHeight } =
        document.documentElement;
      properties().onScroll?.({
        nativeEvent: {
          contentOffset: { x: scrollLeft, y: scrollTop },
          contentSize: { width: scrollWidth, height: scrollHeight },
          layoutMeasurement: { width: clientWidth, height: clientHeight },
        },
      });
    });
    // The page also goes when its frame does; only another page is a load.
    page.addEventListener('pagehide', () =>
      setTimeout(() => {
        if (isLeft || !frame.isConnected) return;
        startLoading();
        connectSoon();
      }),
    );
  }

  function run(script: string): void {
    const page = ownWindow();
    if (!page) {
      console.warn(`A browser runs no script in a page of another origin: ${address}`);
      return;
    }
    const element = page.document.createElement('script');
    element.textContent = script;
    page.document.documentElement.append(element);
    element.remove();
  }

  function onLoad(): void {
    const page = ownWindow();
    if (page?.location.href === 'about:blank') return;
    visited.push(shownAddress());
    connect();
    if (page) watch(page);
    const [navigation] = page?.performance.getEntriesByType('navigation') ?? [];
    const failure = unreachable((navigation as PerformanceNavigationTiming | undefined)?.responseStatus);
    const { injectedJavaScript } = properties();
    if (injectedJavaScript && !failure) run(injectedJavaScript);
    endLoading(failure);
  }

  /** A page of another origin, and one that is too early for its channel, speaks to the window around it. */
  const onForeignMessage = ({ source: sender, data, origin }: MessageEvent) => {
    if (sender !== frame.contentWindow || typeof data !== 'string') return;
    if (origin === window.location.origin || !URL.canParse(origin)) return receive(data);
    if (new URL(address).origin !== origin) {
      // Only now the browser tells where the page has been sent.
      address = origin;
      properties().onNavigationStateChange?.(describe(false));
    }
    receive(data, origin);
  };

  async function load(): Promise<void> {
    if (!mayOpen(address)) return;
    startLoading();
    const failure = 'uri' in source ? await failureToReach(address) : undefined;
    if (isLeft) return;
    if (failure) return endLoading(failure);
    if ('uri' in source) {
      openInFrame(frame, address);
      connectSoon();
    } else {
      frame.srcdoc = source.html.replace(/^(\s*<!doctype[^>]*>)?/i, `$1${channel}`);
    }
  }

  function leave(): void {
    isLeft = true;
    clearInterval(connecting);
    frame.removeEventListener('load', onLoad);
    window.removeEventListener('message', onForeignMessage);
    ignoreProcess();
  }

  const ignoreProcess = onProcessEnd(() => {
    leave();
    frame.contentWindow?.location.replace('about:blank');
    const { onRenderProcessGone, onContentProcessDidTerminate } = properties();
    (isAndroid ? onRenderProcessGone : onContentProcessDidTerminate)?.();
  });

  frame.addEventListener('load', onLoad);
  window.addEventListener('message', onForeignMessage);
  void load();

  return {
    postMessage(text) {
      const page = ownWindow();
      if (!page) return frame.contentWindow?.postMessage(text, new URL(address).origin);
      (isAndroid ? page.document : page).dispatchEvent(new page.MessageEvent('message', { data: text }));
    },
    injectJavaScript: run,
    goBack() {
      if (hasLeftPage) {
        hasLeftPage = false;
        return endLoading();
      }
      if (visited.length < 2) return;
      visited.pop();
      frame.contentWindow?.location.replace(visited.pop() ?? address);
    },
    leave,
  };
}
