/*
 * Turns touch gestures, and the wheel in a browser, into an animated scale and offset for a
 * picture. Both inputs go through `scaleTo` and finish in `endPinch`, which springs a picture that
 * was made too small back to its size and place.
 */
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

const largestWheelScale = 8;

/** The distance between two fingers; nothing for one. */
function spanOf({ nativeEvent }: GestureResponderEvent): number | undefined {
  const [first, second] = nativeEvent.touches;
  return first && second ? Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY) : undefined;
}

/** Pinching scales, and from then on dragging moves. Each gesture starts from the untouched picture. */
export function makeZoom() {
  const scale = new Animated.Value(1);
  const offset = new Animated.ValueXY();
  // The scale as a plain number, for reading at once; `scaleTo` keeps both in step.
  let factor = 1;
  let firstSpan: number | undefined;
  let canPan = false;

  function scaleTo(next: number) {
    factor = next;
    canPan = true;
    scale.setValue(next);
  }

  function endPinch() {
    firstSpan = undefined;
    if (factor >= 1) return;
    factor = 1;
    const useNativeDriver = !isBrowser;
    Animated.parallel([
      Animated.spring(scale, { toValue: 1, useNativeDriver }),
      Animated.spring(offset, { toValue: { x: 0, y: 0 }, useNativeDriver }),
    ]).start(({ finished }) => {
      // A spring that is interrupted by a new gesture reports `finished` as false, so panning
      // stays on for that gesture.
      if (finished) canPan = false;
    });
  }

  const { panHandlers } = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onPanResponderMove(event, { dx, dy }) {
      const span = spanOf(event);
      // A span of 0 is skipped too, so it never becomes the divisor. Fingers first 100 apart and
      // then 250 give a scale of 2.5.
      if (span) {
        firstSpan ??= span;
        scaleTo(span / firstSpan);
      }
      if (canPan && factor >= 1) offset.setValue({ x: dx, y: dy });
    },
    onPanResponderEnd: endPinch,
    onPanResponderTerminate: endPinch,
  });

  /** A mouse has no second finger. */
  function onWheel({ deltaY }: { deltaY: number }) {
    // Steps multiply: from 1, a `deltaY` of -400 gives about 2.72, and 400 gives about 0.37, which
    // `endPinch` springs back to 1.
    scaleTo(Math.min(largestWheelScale, factor * Math.exp(-deltaY / 400)));
    endPinch();
  }

  return {
    handlers: { ...panHandlers, ...(isBrowser && { onWheel }) },
    transform: [...offset.getTranslateTransform(), { scale }],
  };
}
