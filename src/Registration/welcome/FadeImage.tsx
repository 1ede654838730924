/*
 * Draws one page of the carousel: a heading, a picture and a text below it. The carousel moves the
 * position that all its pages share, and each page works out its own opacity from that and its
 * index.
 */
import { Animated, StyleSheet } from 'react-native';
import type { IllustrationName } from '@/config/illustrationNames';
import { Illustration } from '@/ui/illustrations/Illustration';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { useDimensions } from '@/ui/screen/useDimensions';
import { Body, CarouselTop } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

/**
 * Width over height, about 1.27.
 */
const pictureRatio = 280 / 220;

interface FadeImageProps {
  position: Animated.Value;
  /** The page's place in the carousel. */
  index: number;
  source: IllustrationName;
  top: string;
  bottom: string;
}

/** A page that fades while the user swipes it away. */
export function FadeImage({ position, index, source, top, bottom }: FadeImageProps) {
  // A page is as wide as the window, which is also the unit that OnboardingCarousel snaps to and
  // divides by.
  const { width } = useDimensions().window;
  // In a window 390 wide, 342 remain for the picture, which asks for a height of about 269. The
  // width is derived again from the height that the hook answers, so the proportions hold whatever
  // it is.
  const pictureHeight = usePictureHeight((width - 48) / pictureRatio);
  const color = useTheme().colors.onPrimary;
  // Page 1 is opaque at position 1, half faded at 1.25 and gone at 1.5, just where page 2 begins
  // to appear. Two neighbours are therefore never visible at once.
  const opacity = position.interpolate({
    inputRange: [index - 0.5, index, index + 0.5],
    outputRange: [0, 1, 0],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.page, { width, opacity }]}>
      <CarouselTop style={[styles.text, styles.top, { color }]}>{top}</CarouselTop>
      <Illustration name={source} width={pictureHeight * pictureRatio} height={pictureHeight} />
      <Body style={[styles.text, styles.bottom, { color }]}>{bottom}</Body>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 20,
    rowGap: 16,
  },
  text: { textAlign: 'center', marginHorizontal: 16 },
  // Room for two lines: the picture keeps its place from page to page.
  top: { minHeight: 56 },
  bottom: { fontWeight: '500', letterSpacing: 1 },
});
