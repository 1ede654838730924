import { type ComponentProps, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { insets } from '../modal/insets';

type Measuring = Pick<ComponentProps<typeof ScrollView>, 'onLayout' | 'onContentSizeChange'>;

/** From the foot of the view to the upper edge of the support button. */
const buttonTop = 72 + insets.bottom;
/** A page's last button shows from its upper edge on. */
const lastButton = 60;

/**
 * Whether a page ends where the support button lies before anything is scrolled. `space` is what the page leaves
 * below its end.
 */
export function useEndAtButton(space: number): [endsAtButton: boolean, measuring: Measuring] {
  const [endsAtButton, setEndsAtButton] = useState(false);
  const heights = useRef({ view: 0, content: 0 });
  function measure(change: Partial<typeof heights.current>): void {
    const { view, content } = Object.assign(heights.current, change);
    const below = content - space - view;
    setEndsAtButton(view > 0 && below > -buttonTop && below < lastButton);
  }
  return [
    endsAtButton,
    {
      onLayout: ({ nativeEvent }) => measure({ view: nativeEvent.layout.height }),
      onContentSizeChange: (_, content) => measure({ content }),
    },
  ];
}
