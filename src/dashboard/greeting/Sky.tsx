/*
 * Paints the backdrop of the greeting in layers, from back to front: tinted air, the sun or the
 * moon, hills, and the ground. Their order in the markup decides what covers what. The scroll
 * position pushes the light down faster than the hills while the ground stays put, which makes the
 * light set.
 */
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import type { AnimatedNumber } from '@/ui/screen/parallax';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { DayTime } from './greeting';

interface SkyProps {
  dayTime: DayTime;
  scrollPosition: AnimatedNumber;
}

/** Hills under the sun or the moon, which sinks behind them as the screen scrolls. */
export function Sky({ dayTime, scrollPosition }: SkyProps) {
  const { primary } = useTheme().colors;
  // Scrolled by 100, the light moves down 60 and the hills 30, so the light sinks 30 behind them.
  // The movement is an animated value and needs no new render.
  const sink = (share: number) => ({
    transform: [{ translateY: Animated.multiply(scrollPosition, share) }],
  });
  return (
    <View style={styles.sky} aria-hidden>
      <View style={[styles.air, { backgroundColor: primary }]} />
      <Animated.View style={[styles.light, { bottom: lightBottom[dayTime] }, sink(0.6)]}>
        <Svg width={112} height={112} viewBox="-56 -56 112 112">
          {dayTime === 'evening' ? <Moon color={primary} /> : <Sun />}
        </Svg>
      </Animated.View>
      <Animated.View style={[styles.hills, sink(0.3)]}>
        <Land shape="M0 34C50 14 90 12 150 26S260 40 320 16s60-14 70-12v86H0Z" height={90} tint={0.2} />
      </Animated.View>
      <View style={styles.ground}>
        <Land shape="M0 14C70 0 150 0 230 14s120 12 160 2v14H0Z" height={30} tint={0} />
      </View>
    </View>
  );
}

interface LandProps {
  shape: string;
  /**
   * Sets the viewBox as well, so heights keep their scale while the width of 390 stretches to the
   * screen.
   */
  height: number;
  /** How much of the tenant's colour lies on the ground. */
  tint: number;
}

/**
 * Draws the shape twice: the opaque background colour hides the light behind it, then the tenant's
 * colour lies on top. With a tint of 0 only the first one shows.
 */
function Land({ shape, height, tint }: LandProps) {
  const { primary, backgroundColor } = useTheme().colors;
  return (
    <Svg width="100%" height={height} viewBox={`0 0 390 ${height}`} preserveAspectRatio="none">
      <Path d={shape} fill={backgroundColor} />
      <Path d={shape} fill={primary} opacity={tint} />
    </Svg>
  );
}

/**
 * The light's centre is 56 above these values: 48 over the bottom edge in the morning, 76 later in
 * the day.
 */
const lightBottom: Record<DayTime, number> = { morning: -8, afternoon: 20, evening: 20 };

const sunlight = '#FFBE3D';
/**
 * Angles from 0 to 330: multiples of 60 get the long rays, those between them the short ones.
 */
const rayAngles = Array.from({ length: 12 }, (_, index) => index * 30);

const Sun = () => (
  <>
    <Circle r={21} fill={sunlight} />
    {rayAngles.map((angle) => (
      <Path
        key={angle}
        d={angle % 60 ? 'M0-29v-6' : 'M0-29v-11'}
        transform={`rotate(${angle})`}
        stroke={sunlight}
        strokeWidth={4}
        strokeLinecap="round"
      />
    ))}
  </>
);

/**
 * The stars use x as their key, so no two may share it.
 */
const Moon = ({ color }: { color: string }) => (
  <>
    <Path d="M10-25A27 27 0 1 0 24 14 23 23 0 0 1 10-25Z" fill={color} opacity={0.5} />
    {[
      [-40, -34, 2.5],
      [34, -30, 3],
      [-46, 16, 2],
    ].map(([x, y, r]) => (
      <Circle key={x} cx={x} cy={y} r={r} fill={color} opacity={0.5} />
    ))}
  </>
);

/**
 * The sky clips its layers, since the hills start 40 below the edge and sink further.
 */
const styles = StyleSheet.create({
  sky: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  air: { ...StyleSheet.absoluteFill, opacity: 0.1 },
  light: { position: 'absolute', right: 12 },
  hills: { position: 'absolute', bottom: -40, width: '100%' },
  ground: { position: 'absolute', bottom: -1, width: '100%' },
});
