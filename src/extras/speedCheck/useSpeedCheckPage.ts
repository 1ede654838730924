/*
 * Follows the web page from loading to leaving and posts the app's messages to it. The callbacks
 * in viewProps feed the state: loadedUrl tells whether the page in view belongs to the address's
 * site, and messages go out only then. A back press on such a page is posted and timed; an answer
 * or a navigation stops the clock, and silence ends in `leave`.
 */
import { useEffect, useRef, useState } from 'react';
import { network } from '@/platform/network';
import type { WebViewHandle, WebViewPage } from '@/platform/WebView';
import { useAnswer } from '@/services/helpers/useAnswer';
import { useTimeout } from '@/services/helpers/useTimeout';
import { isOfSameSite } from '@/ui/web/pageMessage';
import { pageTimeLimit } from '@/ui/web/pageTimeLimit';
import { backMessage, gatherStartMessage } from './messages';

/** A broken page never answers. */
const timeToAnswer = 2000;

/** How the page loads, and what the app tells it. */
export function useSpeedCheckPage(address: string | undefined, leave: () => void) {
  const ref = useRef<WebViewHandle>(null);
  const [loadedUrl, setLoadedUrl] = useState<string>();
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [wasOffline, setWasOffline] = useState(false);
  // Only a definite false counts, so an unknown connection state isn't taken for offline.
  useEffect(() => network.addListener(({ isConnected }) => isConnected === false && setWasOffline(true)), []);

  function fail() {
    // Without a loaded address isOwnPage is false, so the next back press leaves at once.
    setLoadedUrl(undefined);
    setLoading(false);
    setFailed(true);
  }
  const [progress, setProgress] = useState(0);
  useTimeout(isLoading, pageTimeLimit, fail, progress);

  const [startMessage] = useAnswer(gatherStartMessage, undefined);

  const isOwnPage = !!address && !!loadedUrl && isOfSameSite(loadedUrl, address);
  // The start message goes out once for as long as the screen is mounted, however often the page
  // loads; a ref remembers that without causing a render.
  const isPosted = useRef(false);
  useEffect(() => {
    if (!isOwnPage || !startMessage || isPosted.current) return;
    isPosted.current = true;
    ref.current?.postMessage(startMessage);
  }, [isOwnPage, startMessage]);

  const [isAsked, setAsked] = useState(false);
  useTimeout(isAsked, timeToAnswer, () => {
    // `leave` may do nothing while the screen is out of focus; with the flag lowered, a later
    // press can start a new wait.
    setAsked(false);
    leave();
  });

  return {
    isLoading,
    isBroken: hasFailed || wasOffline,
    askToLeave() {
      // Before the first load, after a failure or on another site there is no page to ask.
      if (!isOwnPage) return leave();
      ref.current?.postMessage(backMessage);
      setAsked(true);
    },
    /** A page that answers does what "back" means on it. */
    hasAnswered: () => setAsked(false),
    viewProps: {
      ref,
      // While another page is on its way, nobody knows who would get a message.
      onLoadStart: ({ nativeEvent }: { nativeEvent: WebViewPage }) =>
        setLoadedUrl((loaded) => (loaded && isOfSameSite(nativeEvent.url, loaded) ? loaded : undefined)),
      onLoad({ nativeEvent }: { nativeEvent: WebViewPage }) {
        setLoadedUrl(nativeEvent.url);
        setLoading(false);
        // Lets a page that comes after the time limit recover; a lost connection still counts as
        // broken.
        setFailed(false);
      },
      onNavigationStateChange() {
        if (isOwnPage) setAsked(false);
      },
      onLoadProgress: ({ nativeEvent }: { nativeEvent: { progress: number } }) =>
        setProgress(nativeEvent.progress),
      onError: fail,
      onProcessEnd: fail,
    },
  };
}
