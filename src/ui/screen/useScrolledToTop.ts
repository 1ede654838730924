import { type ComponentProps, useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

export type OnScroll = ComponentProps<typeof Animated.ScrollView>['onScroll'];
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** What `Animated.event` gives with the native driver: no function, but a record that holds its mapping. */
interface NativeBinding {
  _argMapping: Parameters<typeof Animated.event>[0];
}

/** Whether the content stands at its top, and a scroll handler that does all that `onScroll` does as well. */
export function useScrolledToTop(onScroll: OnScroll): [isAtTop: boolean, handler: OnScroll] {
  const [isAtTop, setAtTop] = useState(true);
  const handler = useMemo(() => {
    const listener = (event: ScrollEvent) => {
      setAtTop(event.nativeEvent.contentOffset.y <= 0);
      if (typeof onScroll === 'function') onScroll(event);
    };
    if (!onScroll || typeof onScroll === 'function') return listener;
    return Animated.event((onScroll as unknown as NativeBinding)._argMapping, {
      useNativeDriver: true,
      listener,
    });
  }, [onScroll]);
  return [isAtTop, handler];
}
