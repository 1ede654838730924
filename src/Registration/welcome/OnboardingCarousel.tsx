/*
 * Shows the onboarding steps as pages that are swiped sideways. Each scroll event is turned into a
 * position counted in pages, which drives the fading of the pages and whatever else the parent
 * draws by it. The same event reports a page to the analytics when it comes into sight, and
 * remembers it as the starting point for a swipe with the mouse.
 */
import { useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import type { OnboardingCarouselStep } from '@/config/carousels';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { useAnalytics } from '@/services/analytics/analytics';
import { useDimensions } from '@/ui/screen/useDimensions';
import { FadeImage } from './FadeImage';
import { parseMacros } from './parseMacros';
import { useMouseSwipe } from './useMouseSwipe';
import { OnboardingScreenSwipedEvent } from './welcomeEvents';

interface OnboardingCarouselProps {
  steps: readonly OnboardingCarouselStep[];
  /** Follows the swipes; others can draw by it. */
  position?: Animated.Value;
  style?: StyleProp<ViewStyle>;
}

export function OnboardingCarousel({ steps, position, style }: OnboardingCarouselProps) {
  const { width } = useDimensions().window;
  const analytics = useAnalytics();
  // Created once by the initialiser, even if a parent passes its own position, since hooks can't
  // be called conditionally.
  const [ownPosition] = useState(() => new Animated.Value(0));
  const shownPosition = position ?? ownPosition;
  // The -1 makes the first scroll event on page 0 count as a change, so that page is reported,
  // too. A ref will do, as nothing is drawn by it.
  const lastPage = useRef(-1);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // In a window 400 wide, x = 160 gives 0.4, which rounds to page 0, and x = 240 gives 0.6,
    // which rounds to page 1. The fades need the fraction, the analytics the rounded page.
    const offset = nativeEvent.contentOffset.x / width;
    shownPosition.setValue(offset);
    const page = Math.round(offset);
    // One swipe fires many scroll events; only a change of the rounded page gets past here. Coming
    // back to an earlier page is a change and is reported again.
    if (page === lastPage.current) return;
    lastPage.current = page;
    // A bounce past either end can round to a page that doesn't exist; it isn't reported.
    if (page >= 0 && page < steps.length) analytics.trackEvent(OnboardingScreenSwipedEvent(page));
  };

  const list = useRef<ScrollViewInstance>(null);
  // Before the first scroll event lastPage is still -1 and has to count as page 0, so that a swipe
  // forward goes to 1 × width and not to 0.
  const mouse = useMouseSwipe((pages) =>
    list.current?.scrollTo({ x: (Math.max(lastPage.current, 0) + pages) * width }),
  );

  // The snap interval, the width of a page and the divisor in follow must stay the same width, or
  // the position would drift away from the page in sight.
  return (
    <View {...mouse} style={style}>
      <ScrollView
        testID="onboarding-carousel"
        ref={list}
        // So that the keyboard reaches the pages, too.
        tabIndex={0}
        horizontal
        pagingEnabled
        snapToInterval={width}
        decelerationRate="fast"
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        bounces={steps.length > 1}
        scrollEventThrottle={2}
        onScroll={follow}
      >
        {steps.map(({ image, top, bottom }, index) => (
          <FadeImage
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            key={index}
            index={index}
            position={shownPosition}
            source={image}
            top={parseMacros(top, [{ macro: '{whiteLabelName}', text: productName() }])}
            bottom={bottom}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/** What the headings call the product; one tenant goes by the name of its only carrier. */
const productName = (): string =>
  whiteLabelConfiguration.whiteLabelKey === 'z418'
    ? whiteLabelConfiguration.carriers.default.displayName
    : whiteLabelConfiguration.whiteLabelName;
