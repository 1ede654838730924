/*
 * Draws a progress bar that springs towards a percentage. A coloured layer slides in from the left
 * over a faint one of the same colour, and the measured width turns the animated percentage into
 * an offset.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { localize } from '@/localization/localize';
import { useAnimatedValue } from '@/ui/motion/animatedValue';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { calmSpring } from '../add/TranslationContainer';

export function ScanProgressBar({ progress = 0 }: { progress?: number }) {
  const { primary: backgroundColor } = useTheme().colors;
  // Turns -5 into 0 and 130 into 100, so that the bar and the value read to assistive technology
  // stay in range.
  const clampedPercent = Math.min(Math.max(progress, 0), 100);
  const shown = useAnimatedValue(clampedPercent);
  // The bar's greatest width stands in until the first layout reports the real one.
  const [width, setWidth] = useState(widest);
  useEffect(() => {
    const spring = Animated.spring(shown, { ...calmSpring, toValue: clampedPercent });
    spring.start();
    // Ends the running spring before one with a new target starts, and on unmount.
    return () => spring.stop();
  }, [shown, clampedPercent]);

  // At 25 percent of a width of 200 the offset is -150, so 50 show and the bar's hidden overflow
  // cuts off the rest.
  const translateX = shown.interpolate({ inputRange: [0, 100], outputRange: [-width, 0] });
  return (
    <View
      accessible
      role="progressbar"
      aria-label={localize('TITLE')('Wi-Fi Scan')}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(clampedPercent)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.bar}
    >
      <View style={[styles.layer, { backgroundColor, opacity: 0.2 }]} />
      <Animated.View style={[styles.layer, { backgroundColor, transform: [{ translateX }] }]} />
    </View>
  );
}

const widest = 200;

const styles = StyleSheet.create({
  bar: { width: '100%', maxWidth: widest, height: 4, borderRadius: 2, overflow: 'hidden' },
  layer: { ...StyleSheet.absoluteFill, borderRadius: 2 },
});
