/*
 * Draws the claim and coverage cards in a header laid over the scrolling content, and shrinks it
 * as that content moves. The parent's scroll offset drives two separate things: transforms that
 * slide the frame up, and a listener that switches the cards to their collapsed shape.
 * useClaimActions decides which cards appear, since each is drawn only when its action exists.
 */
import { type ComponentProps, useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { localize } from '@/localization/localize';
import { FILE_A_CLAIM, TRACK_A_CLAIM, VIEW_COVERAGE } from '@/ui/icons/cardIcons';
import { Title3 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { CollapsableCategoryCard } from './CollapsableCategoryCard';
import { useClaimActions } from './useClaimActions';

/**
 * ViewRoot also starts from this value when it reserves space for the header.
 */
export const headerMaxHeight = 200;
/**
 * Against the maximum of 200, this lets the frame travel 50 points.
 */
const headerMinHeight = 150;
/**
 * The limit itself still counts as open: the cards collapse at 17 points, not at 16.
 */
const collapsingOffset = 16;

const title = localize('TITLE');

interface DeviceTabHeaderProps {
  /**
   * Has to stay the same object for the life of the header, because useShrinking binds its
   * transforms to the first one it gets.
   */
  scrollOffset: Animated.Value;
  /** The least; large letters may need more. */
  height?: number;
  /**
   * ViewRoot measures the header through this, to learn when it has grown beyond height.
   */
  onLayout?: ComponentProps<typeof Animated.View>['onLayout'];
}

/** Claims and coverage, over the top of the device's own content. It gives way while that scrolls. */
export function DeviceTabHeader({ scrollOffset, height = headerMaxHeight, onLayout }: DeviceTabHeaderProps) {
  const isCollapsed = useIsBeyond(scrollOffset, collapsingOffset);
  const { navFileAClaim, navTrackAClaim, viewCoverage } = useClaimActions();
  const shrinking = useShrinking(scrollOffset);
  // Three cards need all of a narrower window.
  const paddingLeft = useWindowDimensions().width < 378 ? 0 : 12;

  // With box-none the frame and the content wrapper take no touches themselves, so a touch on
  // their bare parts reaches what lies behind, while their children still respond.
  return (
    <Header style={[shrinking.frame, { minHeight: height }]} pointerEvents="box-none" onLayout={onLayout}>
      <Animated.View style={shrinking.content} pointerEvents="box-none">
        <Title3 accessibilityRole="header" maxFontSizeMultiplier={1.3} style={styles.title}>
          {title('Claims and Coverage')}
        </Title3>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={[styles.cards, { paddingLeft }]}
        >
          {navFileAClaim && (
            <CollapsableCategoryCard
              title={title('File or Track')}
              icon={FILE_A_CLAIM}
              collapsed={isCollapsed}
              style={styles.card}
              onPress={navFileAClaim}
            />
          )}
          {navTrackAClaim && (
            <CollapsableCategoryCard
              title={title('Continue Claim')}
              icon={TRACK_A_CLAIM}
              collapsed={isCollapsed}
              style={styles.card}
              onPress={navTrackAClaim}
            />
          )}
          {viewCoverage && (
            <CollapsableCategoryCard
              title={title('View Coverage')}
              icon={VIEW_COVERAGE}
              collapsed={isCollapsed}
              style={styles.card}
              onPress={viewCoverage}
            />
          )}
        </ScrollView>
      </Animated.View>
    </Header>
  );
}

/**
 * Reduces the stream of offsets to one boolean. The setter is called at every change of the
 * offset, but the value it gets differs only when the limit is crossed, so scrolling on either
 * side of it doesn't redraw the cards. It starts as false and isn't corrected until the offset
 * next changes.
 */
function useIsBeyond(offset: Animated.Value, limit: number): boolean {
  const [isBeyond, setBeyond] = useState(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => setBeyond(value > limit));
    // Without this the listener would outlive the header and go on setting its state.
    return () => offset.removeListener(listener);
  }, [offset, limit]);
  return isBeyond;
}

/** The frame slides up under the screen's header while its content stays: no layout, so it keeps up with the finger. */
function useShrinking(offset: Animated.Value) {
  const [styles] = useState(() => {
    const range = headerMaxHeight - headerMinHeight;
    // The content is a child of the frame, so the two movements add up. At an offset of 20 the
    // frame stands at -20 and the content at +20 within it: the content doesn't move on screen
    // while the lower edge rises by 20. Clamping ends this at 50, and holds both at 0 when the
    // content is pulled down past its top.
    const follow = (end: number) => ({
      transform: [
        {
          translateY: offset.interpolate({
            inputRange: [0, range],
            outputRange: [0, end],
            extrapolate: 'clamp',
          }),
        },
      ],
    });
    return { frame: follow(-range), content: follow(range) };
  });
  return styles;
}

/**
 * Hiding the overflow cuts the content off at the rising lower edge; otherwise it would stick out
 * below the frame.
 */
const Header = styled(Animated.View, {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  // It is read first, and still lies over what scrolls.
  zIndex: 1,
  paddingTop: 16,
  overflow: 'hidden',
  backgroundColor: theme.colors.backgroundColor,
});

/**
 * flexGrow lets the cards spread over the full width when they are few, while a row that is too
 * wide can still be scrolled.
 */
const styles = StyleSheet.create({
  title: { marginLeft: 16, marginBottom: 12 },
  cards: { flexGrow: 1, justifyContent: 'space-evenly' },
  card: { borderRadius: 80, marginVertical: 4, marginHorizontal: -4 },
});
