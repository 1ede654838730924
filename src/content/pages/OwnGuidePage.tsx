/*
 * Shows a guide and decides when to ask whether it helped. The question comes at the page's end or
 * after a quiet spell, and both ways go through ask. An answer leads to a thank-you toast,
 * directly or after the feedback form, and the toast's closing takes the question away.
 */
import { type PropsWithChildren, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import type { ContentItem } from '@/config/contentItem';
import { localize } from '@/localization/localize';
import { useTimeout } from '@/services/helpers/useTimeout';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { useAboveTabBar } from '@/ui/toasts/aboveTabBar';
import { toast } from '@/ui/toasts/toast';
import { Sentiment } from '../feedback/Sentiment';
import { useInitialFeedback } from '../feedback/useInitialFeedback';
import { BasicContentWebView } from './BasicContentWebView';
import { FeedbackSnackbar } from './FeedbackSnackbar';

interface OwnGuidePageProps {
  url: string;
  item: ContentItem;
  /** The question comes back after each answer. */
  asksAgain?: boolean;
  /** What the page has posted, as JSON text: outside input. */
  onMessage: (text: string) => void;
  /** Opens the feedback form, which records the rating itself. */
  onNotHelpful: (onFeedbackDismissed: () => void) => void;
}

const question = localize('LABEL')('Was this helpful?');
const appreciated = localize('LABEL')('Your feedback is appreciated!');

const READING_TIME = 8000;

/** Our guides post plain objects to their own window. */
const pageScript =
  'window.postMessage = function (data) { window.ReactNativeWebView.postMessage(JSON.stringify(data)); };';

/** One of our own guides. Who has reached its end, or left it alone for a while, is asked whether it helped. */
export function OwnGuidePage({ url, item, asksAgain = false, onMessage, onNotHelpful }: OwnGuidePageProps) {
  const { submit } = useInitialFeedback();
  const [isLoaded, setLoaded] = useState(false);
  const [isTouched, setTouched] = useState(false);
  const [isAsking, setAsking] = useState(false);
  const [hasAnswered, setAnswered] = useState(false);
  // A ref changes at once and without a redraw, so a second press in the same moment already sees
  // it.
  const isThanking = useRef(false);
  const toastOffset = useAboveTabBar();

  function ask() {
    // Without asksAgain the first answer ends the asking, whichever way it is triggered.
    if (asksAgain || !hasAnswered) setAsking(true);
  }
  // The count runs only while the page is loaded, untouched and without a question. A touch after
  // 7 seconds drops those 7, and the full 8 start when the finger lifts. When the question goes,
  // the count begins anew, which is how it returns on pages that ask again.
  useTimeout(isLoaded && !isTouched && !isAsking, READING_TIME, ask);

  function thank() {
    // Another answer during the toast is still submitted but doesn't stack a second toast.
    if (isThanking.current) return;
    isThanking.current = true;
    toast.show({
      type: 'success_toast',
      data: { toastOffset, message: appreciated },
      // The question stays up as long as the toast does; only now can a new round start.
      onClose() {
        isThanking.current = false;
        setAsking(false);
      },
    });
  }

  function answer(sentiment: Sentiment) {
    // Set before the branch, so opening the form counts as an answer whatever the reader then does
    // there.
    setAnswered(true);
    // Nothing is submitted here, as the form would record the same rating a second time.
    if (sentiment === Sentiment.NEGATIVE) return onNotHelpful(thank);
    void submit({ sentiment, contentItemId: item.id, device: item.device });
    thank();
  }

  return (
    <View style={styles.page}>
      <BasicContentWebView
        url={url}
        injectedJavaScript={pageScript}
        onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)}
        onContentLoad={() => setLoaded(true)}
        isScrolling={setTouched}
        onScrollEnd={ask}
      />
      {isAsking && (
        <SlidingUp>
          <FeedbackSnackbar question={question} onPressSentiment={answer} />
        </SlidingUp>
      )}
    </View>
  );
}

const slide = { duration: 200, easing: Easing.out(Easing.exp) };

const SlidingUp = ({ children }: PropsWithChildren) => (
  <Animated.View style={{ transform: [{ translateY: useMovingValue(200, 0, slide) }] }}>
    {children}
  </Animated.View>
);

/**
 * Clips the question bar while it is still shifted below the page's lower edge.
 */
const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
