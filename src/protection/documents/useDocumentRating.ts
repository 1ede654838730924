/*
 * Decides when a reader of documents may be asked for a rating. On Android a tap arms the request
 * after a delay, and an effect sends it once the app is active; on iOS onClosed sends it directly.
 */
import { useEffect, useRef, useState } from 'react';
import { type AppStateName, appState } from '@/platform/appState';
import { isAndroid, isIOS } from '@/platform/operatingSystem';
import { ignore } from '@/services/helpers/ignore';
import { useSubscription } from '@/services/helpers/useSubscription';
import { appRating } from '@/services/rating/appRating';
import { ReviewTrigger } from '@/services/rating/reviewTriggers';
import { useInAppPersistence } from '@/services/rating/triggerHistory';

/** By then the browser has covered the app. */
const armingDelay = 800;

/** Asks for a store rating once a document was read: iOS tells when its browser closes, Android when the app is back. */
export function useDocumentRating(): { onOpen: () => void; onClosed: () => void } {
  const persistence = useInAppPersistence();
  // True at first, so that becoming active asks for nothing until a document was opened.
  const [isHandled, setHandled] = useState(true);
  const [state, setState] = useState<AppStateName>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useSubscription(appState.addListener, setState);
  useEffect(() => () => clearTimeout(timer.current), []);

  useEffect(() => {
    if (!isAndroid || isHandled || state !== 'active') return;
    // Marked as handled only on success: after a failure the request stays armed for the next
    // return.
    appRating(false, ReviewTrigger.POLICY_DOCUMENT_VIEWED, persistence).then(
      () => setHandled(true),
      (error) => console.error(`Unable to show app rating ${JSON.stringify(error)}`),
    );
  }, [isHandled, state, persistence]);

  return {
    onOpen() {
      clearTimeout(timer.current);
      // Armed at once, it could meet a state still 'active' from an earlier return and ask over
      // the document.
      timer.current = setTimeout(() => setHandled(false), armingDelay);
    },
    onClosed() {
      if (isIOS) appRating(false, ReviewTrigger.POLICY_DOCUMENT_VIEWED, persistence).catch(ignore);
    },
  };
}
