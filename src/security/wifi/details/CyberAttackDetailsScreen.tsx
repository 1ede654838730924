/*
 * Shows the attack descriptions under a picture header and moves the page to the section named in
 * the route. SecurityDetailView measures that section and, after its delay, hands the offset to
 * scrollToPosition. An animated value then runs to the offset, and its listener moves the scroll
 * view along. Once that run has ended, scroll events decide whether the support button is
 * extended.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import type { ScreenProps } from '@/config/routes';
import { localize } from '@/localization/localize';
import { usePictureColors } from '@/ui/illustrations/pieces/pictureColors';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { SupportButtonSlot } from '@/ui/screen/supportButton';
import { Title } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { WiFiSecurityImage } from '../WiFiSecurityImage';
import { SecurityDetailView } from './SecurityDetailView';

/**
 * Milliseconds for the whole way, however long it is, so a farther section passes faster.
 */
const scrollTime = 800;

export const CyberAttackDetailsScreen = ({ route }: ScreenProps<'CyberAttackDetailsScreen'>) => (
  <CollapsableScrollView securityName={route.params.securityName} />
);

/** Explains the kinds of attack, and scrolls by itself to the one that was tapped. */
function CollapsableScrollView({ securityName }: { securityName: string }) {
  const { colors } = useTheme();
  const { deep } = usePictureColors();
  const SupportButton = useContext(SupportButtonSlot);
  const scrollView = useRef<ScrollViewInstance>(null);
  // A ref, as the change needs no new render: onScrollEvent reads it at the next event.
  const hasScrolled = useRef(false);
  const [extended, setExtended] = useState(true);
  const position = useAnimatedValue(0);

  // The animated value drives the scroll view through this listener. Each step is set with
  // animated false, as a native animation per step would compete with the timing.
  useEffect(() => {
    position.addListener(({ value }) => scrollView.current?.scrollTo({ y: value, animated: false }));
    return () => {
      // Stopping comes before the listeners go, so no run goes on after the screen has left.
      position.stopAnimation();
      position.removeAllListeners();
    };
  }, [position]);

  // Sections are direct children of the scroll content, since SecurityDetailView adds no wrapper.
  // Their y therefore includes the header and can be used as the offset unchanged.
  function scrollToPosition(toValue: number): void {
    // With linear easing, a way from 0 to 600 stands at 300 after 400 ms. The JavaScript driver is
    // used because the listener has to act on the values in JavaScript.
    const motion = { toValue, duration: scrollTime, easing: Easing.linear, useNativeDriver: false };
    Animated.timing(position, motion).start(() => {
      hasScrolled.current = true;
    });
  }

  const onScrollEvent: ScrollViewProps['onScroll'] = ({ nativeEvent }) => {
    // Events from the automatic run are passed over, so the button doesn't shrink by itself. Later
    // an offset of 0 extends it and 1 or more shrinks it.
    if (hasScrolled.current) setExtended(nativeEvent.contentOffset.y <= 0);
  };

  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundColor }]}>
      <ScrollView
        ref={scrollView}
        tabIndex={0}
        bounces={false}
        nestedScrollEnabled
        scrollEventThrottle={16}
        onScroll={onScrollEvent}
        contentContainerStyle={styles.content}
      >
        <View style={[styles.header, { backgroundColor: deep }]}>
          <View aria-hidden style={styles.picture}>
            <WiFiSecurityImage width="100%" height="100%" />
          </View>
          <View style={styles.shade} />
          <Title accessibilityRole="header" style={{ color: colors.white }}>
            {localize('TITLE')('Common types of cyber attacks')}
          </Title>
        </View>
        <SecurityDetailView securityName={securityName} setScrollToYPosition={scrollToPosition} />
      </ScrollView>
      <SupportButton extended={extended} isTabBarShown location="CyberAttackDetailsScreen" />
    </View>
  );
}

/**
 * The header's height follows its width: 360 wide gives 252 high. Its title sits at the bottom,
 * where the shade is darkest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { paddingBottom: 96 },
  header: { aspectRatio: 10 / 7, justifyContent: 'flex-end', padding: 16 },
  picture: StyleSheet.absoluteFill,
  // The title stands out from the picture behind it.
  shade: {
    ...StyleSheet.absoluteFill,
    backgroundImage: 'linear-gradient(#00000000 30%, #000000cc)',
  },
});
