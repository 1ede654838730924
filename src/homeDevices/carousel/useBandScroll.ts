import { useEffect, useEffectEvent, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { indexAt, nearestOffset } from './offsets';

const FOLLOW_DELAY = 100;
const REST_DELAY = 200;

/** The band goes to the active item by itself until it first moves; from then on, where it stands decides. */
export function useBandScroll(offsets: readonly number[], index: number, setIndex: (index: number) => void) {
  const row = useRef<ScrollViewInstance>(null);
  const hasMoved = useRef(false);
  /** The item that the band is on its way to, by itself. */
  const heading = useRef<number>(undefined);
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const scrollTo = (x?: number) => x !== undefined && row.current?.scrollTo({ x, animated: true });

  const activeOffset = offsets[index];
  const follow = useEffectEvent(() => {
    if (hasMoved.current) return;
    heading.current = activeOffset ? index : undefined;
    scrollTo(activeOffset);
  });
  useEffect(() => {
    if (hasMoved.current || activeOffset === undefined) return;
    const timer = setTimeout(() => follow(), FOLLOW_DELAY);
    return () => clearTimeout(timer);
  }, [activeOffset]);

  // A band that is built anew halfway must not leave the user with a device that it was only passing.
  const end = useEffectEvent(() => {
    clearTimeout(restTimer.current);
    if (heading.current !== undefined) setIndex(heading.current);
  });
  useEffect(() => () => end(), []);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    // Browsers also report a layout, and a screen that they hide.
    if ((x === 0 && !hasMoved.current) || nativeEvent.layoutMeasurement?.width === 0) return;
    hasMoved.current = true;
    const inView = indexAt(offsets, x);
    if (inView >= 0) setIndex(inView);
    if (inView === heading.current) heading.current = undefined;

    // They don't know snap offsets either.
    if (!isBrowser) return;
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(
      () => scrollTo(heading.current === undefined ? nearestOffset(offsets, x) : offsets[heading.current]),
      REST_DELAY,
    );
  }

  function takeOver() {
    heading.current = undefined;
  }

  function show(item: number) {
    // The snap that follows an earlier scroll must not take the band back from the tapped item.
    clearTimeout(restTimer.current);
    heading.current = hasMoved.current && item !== index ? item : undefined;
    // Before its first move the band may stand there already, and would report nothing.
    if (!hasMoved.current) setIndex(item);
    scrollTo(offsets[item]);
  }

  return { row, onScroll, onScrollBeginDrag: takeOver, show };
}
