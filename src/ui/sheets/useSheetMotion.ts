import { useCallback, useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  PanResponder,
  type PanResponderGestureState,
} from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';
import { useAnimatedValue } from '../motion/animatedValue';
import { heightAfterDrag } from './restingHeight';

export const handleHeight = 24;

interface SheetGeometry {
  heights: readonly number[];
  /** Index of the height at which the sheet opens. */
  startsAt: number;
  layerHeight: number;
  available: number;
  /** How much higher it stands than it would, such as on top of the keyboard. */
  lift: number;
  isClosable: boolean;
  onClosed?: () => void;
}

/** Moves a sheet between its heights, by hand or by itself. `shown` is how much of it stands in the screen. */
export function useSheetMotion(geometry: SheetGeometry) {
  const { heights, startsAt, available, lift, onClosed } = geometry;
  const shown = useAnimatedValue(0);
  const [isDrawn, setDrawn] = useState(false);
  // A new record, even with the same values, brings the sheet back to where it belongs.
  const [rest, setRest] = useState({ isUp: false, stop: startsAt });
  const height = Math.min((heights[rest.stop] ?? heights[0] ?? 0) + lift, available);

  const raise = useCallback(() => setRest({ isUp: true, stop: startsAt }), [startsAt]);
  const lower = useCallback(() => setRest(({ stop }) => ({ isUp: false, stop })), []);

  const moveToRest = useEffectEvent(() => {
    if (!rest.isUp && !isDrawn) return;
    setDrawn(true);
    // Its content is yet to be measured. On the way to so low a place the backdrop would darken at once, and pale again.
    if (rest.isUp && height <= handleHeight) return;
    const animation = Animated.timing(shown, {
      toValue: rest.isUp ? height : 0,
      duration: 250,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: !isBrowser,
    });
    animation.start(({ finished }) => {
      if (!finished || rest.isUp) return;
      setDrawn(false);
      onClosed?.();
    });
    return () => animation.stop();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: either of them moves the sheet
  useEffect(() => moveToRest(), [rest, height]);

  const { drag, isDragged, onScroll } = useDrag(shown, { ...geometry, height }, (released) => {
    const stop = heights.indexOf(released);
    setRest((before) => (stop < 0 ? { isUp: false, stop: before.stop } : { isUp: true, stop }));
  });

  return {
    shown,
    isUp: rest.isUp,
    isDrawn: isDrawn || rest.isUp,
    isDragged,
    height,
    drag,
    onScroll,
    raise,
    lower,
  };
}

type DragGeometry = SheetGeometry & { height: number };

function useDrag(shown: Animated.Value, geometry: DragGeometry, onRelease: (height: number) => void) {
  const latest = useRef({ geometry, onRelease });
  useLayoutEffect(() => {
    latest.current = { geometry, onRelease };
  });
  const scrolled = useRef(0);
  // What lies under the pointer when it lets go must not take that for a press.
  const [isDragged, setDragged] = useState(false);

  const [responder] = useState(() => {
    let start = 0;
    const heightAt = ({ dy }: PanResponderGestureState) => {
      const { available, isClosable, heights } = latest.current.geometry;
      return Math.min(Math.max(start - dy, isClosable ? 0 : Math.min(...heights)), available);
    };
    const release = (_event: unknown, gesture: PanResponderGestureState) => {
      setDragged(false);
      const { heights, isClosable, lift } = latest.current.geometry;
      const restingHeights = isClosable ? [...heights, 0] : heights;
      latest.current.onRelease(heightAfterDrag(heightAt(gesture) - lift, -gesture.vy, restingHeights));
    };
    return PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy, moveY }) => {
        const { height, layerHeight } = latest.current.geometry;
        const isOnHandle = moveY - dy < layerHeight - height + handleHeight;
        const isDown = dy > 0 && scrolled.current <= 0;
        return Math.abs(dy) > 4 && Math.abs(dy) > Math.abs(dx) && (isOnHandle || isDown);
      },
      onPanResponderGrant: () => {
        setDragged(true);
        start = latest.current.geometry.height;
        shown.stopAnimation((value) => {
          start = value;
        });
      },
      onPanResponderMove: (_event, gesture) => shown.setValue(heightAt(gesture)),
      onPanResponderRelease: release,
      onPanResponderTerminate: release,
    });
  });

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scrolled.current = nativeEvent.contentOffset.y;
  };
  return { drag: responder.panHandlers, isDragged, onScroll };
}
