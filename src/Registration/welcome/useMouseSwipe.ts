import { useEffectEvent, useState } from 'react';
import { type GestureResponderHandlers, PanResponder } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

/** Fingers turn the pages of a list by themselves. In a browser a mouse that is dragged does it, too. */
export function useMouseSwipe(turn: (pages: 1 | -1) => void): GestureResponderHandlers | undefined {
  const onSwipe = useEffectEvent(turn);
  const [responder] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_event, { dx, dy }) =>
        Math.abs(dx) > 8 && Math.abs(dx) > Math.abs(dy),
      onPanResponderRelease: (_event, { dx }) => onSwipe(dx < 0 ? 1 : -1),
    }),
  );
  return isBrowser ? responder.panHandlers : undefined;
}
