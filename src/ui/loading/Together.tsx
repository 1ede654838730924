import {
  createContext,
  type PropsWithChildren,
  useCallback,
  useContext,
  useLayoutEffect,
  useReducer,
  useState,
} from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTimeout } from '@/services/helpers/useTimeout';
import { ScreenSpinner } from './LoadingSpinner';

/** Keeps the whole back, until the function that it returns is called. */
type Hold = () => () => void;

const Whole = createContext<Hold | undefined>(undefined);
const Shown = createContext(true);

/** Whether the whole that a part belongs to can be seen. */
export const useIsShown = (): boolean => useContext(Shown);

/** Milliseconds after which the whole shows with what there is. */
const patience = 2000;

interface TogetherProps {
  /** Nothing is worth showing yet: patience begins once that is over. */
  isLoading?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Of the box in whose middle the ring turns. */
  ringStyle?: StyleProp<ViewStyle>;
}

/**
 * Shows what is in it in one go, once every part knows what it shows. Parts that came one by one would push down what
 * the user is about to press. What comes later shows when it comes.
 */
export function Together({
  isLoading = false,
  style,
  ringStyle,
  children,
}: PropsWithChildren<TogetherProps>) {
  const [isShown, setShown] = useState(false);
  const [holds, changeHolds] = useReducer((count: number, change: number) => count + change, 0);
  useTimeout(!isLoading && !isShown, patience, () => setShown(true));

  const hold = useCallback<Hold>(() => {
    changeHolds(1);
    return () => changeHolds(-1);
  }, []);

  useLayoutEffect(() => {
    if (isShown || isLoading || holds > 0) return;
    // What depends on a part's size finds its place in the next frame.
    let request = requestAnimationFrame(() => {
      request = requestAnimationFrame(() => setShown(true));
    });
    return () => cancelAnimationFrame(request);
  });

  return (
    <>
      {!isShown && (
        <View style={styles.waiting}>
          <ScreenSpinner style={ringStyle} />
        </View>
      )}
      <View style={[style, !isShown && styles.hidden]} pointerEvents={isShown ? 'auto' : 'none'}>
        <Shown value={isShown}>
          <Whole value={hold}>{children}</Whole>
        </Shown>
      </View>
    </>
  );
}

/** For a part that doesn't know yet what it shows. */
export function useHold(isWaiting: boolean): void {
  const hold = useContext(Whole);
  useLayoutEffect(() => (isWaiting ? hold?.() : undefined), [hold, isWaiting]);
}

const styles = StyleSheet.create({
  hidden: { opacity: 0 },
  // The ring turns where the parts will be, which may be below a heading, and takes no room from them.
  waiting: { height: 0 },
});
