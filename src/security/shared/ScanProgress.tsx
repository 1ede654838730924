import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { isBrowser } from '@/platform/operatingSystem';
import { Animator } from '@/ui/loading/Animator';
import { describeArc } from '@/ui/loading/arc';
import { useTheme } from '@/ui/theme/ThemeProvider';

const radius = 24;
const turnTime = 1000;
const dotTime = 600;

/** An arc that turns around three dots, which light up in turn. */
export function ScanProgress() {
  const { colors } = useTheme();
  return (
    <View style={styles.box} aria-hidden>
      <ScanProgressView color={colors.scanDialColor} ringColor={colors.scanCircleBackground} />
      <ThreeDots dotColor={colors.scanDialColor} backgroundColor={colors.threeDotBackground} />
    </View>
  );
}

function ScanProgressView({ color, ringColor }: { color: string; ringColor: string }) {
  const [animator] = useState(() => new Animator());
  useEffect(() => {
    animator.start(turnTime);
    return () => animator.end();
  }, [animator]);
  const arc = describeArc(50, 50, radius, 60, 300);
  return (
    <Animated.View style={[styles.canvas, { transform: [{ rotate: animator.spin }] }]}>
      <Svg width={100} height={100}>
        <Circle cx={50} cy={50} r={radius} fill={ringColor} stroke={ringColor} strokeWidth={2} />
        <Path d={arc} fill="none" stroke={color} strokeWidth={3} strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
}

function ThreeDots({ dotColor, backgroundColor }: { dotColor: string; backgroundColor: string }) {
  const [lit, setLit] = useState(1);
  useEffect(() => {
    const timer = setInterval(() => setLit((last) => (last % 3) + 1), dotTime);
    return () => clearInterval(timer);
  }, []);
  return (
    <View style={styles.dots}>
      {[1, 2, 3].map((dot) => (
        <Dot key={dot} active={dot === lit} color={dot === lit ? dotColor : backgroundColor} />
      ))}
    </View>
  );
}

function Dot({ active, color }: { active: boolean; color: string }) {
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const toValue = active ? 1.4 : 1;
    const motion = Animated.timing(scale, { toValue, duration: dotTime, useNativeDriver: !isBrowser });
    motion.start();
    return () => motion.stop();
  }, [active, scale]);
  return <Animated.View style={[styles.dot, { backgroundColor: color, transform: [{ scale }] }]} />;
}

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
  dot: { width: 5, height: 5, borderRadius: 2.5, marginHorizontal: 2 },
});
