/*
 * Draws the sign that work is going on: a ring with a turning arc, and three dots in its middle
 * that light up and swell one after another. The arc and the dots run on separate clocks and share
 * only the scanning flag. The whole is hidden from screen readers, so the text beside it has to
 * say what is happening.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useSpin } from '@/ui/loading/Animator';
import { describeArc } from '@/ui/loading/arc';
import { useMovingValue } from '@/ui/motion/animatedValue';
import { useTheme } from '@/ui/theme/ThemeProvider';

const radius = 24;
const turnTime = 1000;
/**
 * Both the time for which a dot is lit and the time of its swelling, so one dot has just reached
 * full size when the next takes over. A round of three takes 1800 ms.
 */
const animationDuration = 600;
/**
 * A dot of 5 grows to 7, which is 1 more on each side. Neighbours stand 4 apart, so they never
 * touch.
 */
const animationScale = 1.4;
const swell = { duration: animationDuration };
const dotMargin = 2;

interface ScanProgressProps {
  scanning: boolean;
  /** Of the arc. */
  progressColor: string;
  /** Of the dot that is lit. */
  strokeColor: string;
}

/** An arc that turns around three dots, which light up in turn. */
export function ScanProgress({ scanning, progressColor, strokeColor }: ScanProgressProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.box} aria-hidden>
      <ScanProgressView scanning={scanning} color={progressColor} ringColor={colors.scanCircleBackground} />
      <ThreeDots isScanning={scanning} dotColor={strokeColor} backgroundColor={colors.threeDotBackground} />
    </View>
  );
}

function ScanProgressView({
  scanning,
  color,
  ringColor,
}: {
  scanning: boolean;
  color: string;
  ringColor: string;
}) {
  const rotate = useSpin(scanning, turnTime);
  // Asked for with the ring's own centre and radius, so that it runs along the ring's edge. The
  // centre is also that of the 100 by 100 canvas, about which the view rotates, so the arc turns
  // in place.
  const arc = describeArc(50, 50, radius, 60, 300);
  return (
    <Animated.View style={[styles.canvas, { transform: [{ rotate }] }]}>
      <Svg width={100} height={100}>
        <Circle cx={50} cy={50} r={radius} fill={ringColor} stroke={ringColor} strokeWidth={2} />
        <Path d={arc} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
}

interface ThreeDotsProps {
  isScanning: boolean;
  dotColor: string;
  backgroundColor: string;
}

function ThreeDots({ isScanning, dotColor, backgroundColor }: ThreeDotsProps) {
  const [lit, setLit] = useState(1);
  // The timer runs from mount to unmount, also while nothing is scanned; then no dot is shown as
  // lit.
  useEffect(() => {
    // Goes 1, 2, 3 and back to 1, as 3 % 3 + 1 is 1. The updater form is needed because the effect
    // runs once and would otherwise keep seeing the first value.
    const timer = setInterval(() => setLit((last) => (last % 3) + 1), animationDuration);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.dots}>
      {[1, 2, 3].map((dot) => (
        <Dot
          key={dot}
          active={isScanning && dot === lit}
          background={backgroundColor}
          activeBackground={dotColor}
        />
      ))}
    </View>
  );
}

interface DotProps {
  active: boolean;
  background: string;
  activeBackground: string;
}

function Dot({ active, background, activeBackground }: DotProps) {
  const scale = useMovingValue(1, active ? animationScale : 1, swell);
  // The colour changes at once; only the size is animated.
  const backgroundColor = active ? activeBackground : background;
  return <Animated.View style={[styles.dot, { backgroundColor, transform: [{ scale }] }]} />;
}

/**
 * The canvas is larger than the box and is centred on it by hand: (48 - 100) / 2 is -26. The box
 * takes part in the layout with its 48, the width of the ring.
 */
const styles = StyleSheet.create({
  box: {
    width: 48,
    height: 48,
    marginTop: 48,
    marginBottom: 24,
    alignItems: 'center',
    justifyContent: 'center',
  },
  canvas: { position: 'absolute', left: -26, top: -26, width: 100, height: 100 },
  dots: { flexDirection: 'row' },
  dot: { width: 5, height: 5, borderRadius: 2.5, marginHorizontal: dotMargin },
});
