import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useReducer,
  useRef,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTimeout } from '@/services/helpers/useTimeout';
import { ScreenSpinner } from './LoadingSpinner';
import { useStillness } from './useStillness';

interface WholeScreen {
  /** Keeps the whole back, until the function that it returns is called. */
  hold?: () => () => void;
  /** Tells of a part that waits for a moment to take its place, until the function that it returns is called. */
  queue?: () => () => void;
  /** Parts may take more or less room now. */
  mayMove: boolean;
}

const Whole = createContext<WholeScreen>({ mayMove: true });

/** Milliseconds after which the whole shows with what there is. */
const patience = 2000;

interface TogetherProps {
  /** Nothing is worth showing yet: patience begins once that is over. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows what is in it in one go, once every part knows what it shows. Parts that came one by one would push down what
 * the user is about to press. What comes later takes its place when nobody is about to press anything.
 */
export function Together({ isLoading = false, style, children }: PropsWithChildren<TogetherProps>) {
  const holds = useRef(0);
  const [isShown, setShown] = useState(false);
  const [, lookAgain] = useReducer((count: number) => count + 1, 0);
  useTimeout(!isLoading && !isShown, patience, () => setShown(true));
  const { isStill, isMoving, queue, onTouch } = useStillness(isShown);

  const hold = useCallback(() => {
    holds.current += 1;
    return () => {
      holds.current -= 1;
      lookAgain();
    };
  }, []);

  // Runs after the parts' own: one that is done may have made room for another one that still waits.
  useLayoutEffect(() => {
    if (isShown || isLoading || holds.current > 0) return;
    // What depends on a part's size finds its place in the next frame.
    let request = requestAnimationFrame(() => {
      request = requestAnimationFrame(() => holds.current === 0 && setShown(true));
    });
    return () => cancelAnimationFrame(request);
  });

  const mayMove = !isShown || !isStill;
  const whole = useMemo(() => ({ hold, queue, mayMove }), [hold, queue, mayMove]);
  return (
    <>
      {!isShown && (
        <View style={styles.waiting}>
          <ScreenSpinner />
        </View>
      )}
      <View
        style={[style, !isShown && styles.hidden]}
        pointerEvents={isShown && !isMoving ? 'auto' : 'none'}
        onStartShouldSetResponderCapture={onTouch}
      >
        <Whole value={whole}>{children}</Whole>
      </View>
    </>
  );
}

/** For what the screen is about: it shows whenever it comes. */
export function useHold(isWaiting: boolean): void {
  const { hold } = useContext(Whole);
  useLayoutEffect(() => (isWaiting ? hold?.() : undefined), [hold, isWaiting]);
}

/** A list takes room by its length, all else by being there. */
const roomOf = (value: unknown): number => (Array.isArray(value) ? value.length : Number(Boolean(value)));

/**
 * For a part that stands above others: gives its value back as soon as that moves nothing under a finger. The whole
 * waits while the value is undefined, so "nothing there" is null, false or an empty list. An unchanged value must stay
 * the same object.
 */
export function useInPlace<Value>(latest: Value | undefined): Value | undefined {
  const { queue, mayMove } = useContext(Whole);
  useHold(latest === undefined);
  const [shown, show] = useState(latest);
  const isLate = !mayMove && roomOf(latest) !== roomOf(shown);
  if (!isLate && latest !== shown) show(latest);
  useLayoutEffect(() => (isLate ? queue?.() : undefined), [queue, isLate]);
  return isLate ? shown : latest;
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  // The ring turns where the parts will be, which may be below a heading, and takes no room from them.
  waiting: { height: 0 },
});
