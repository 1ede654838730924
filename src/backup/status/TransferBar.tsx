/*
 * Shows a transfer as a bar, filled to a percent or, while there is none, crossed by a running
 * strip. The strip is mounted just for as long as the percent is undefined, so the arrival of a
 * first number also ends its animation.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { Animator } from '@/ui/loading/Animator';
import { ProgressBar } from '@/ui/loading/ProgressBar';
import { useTheme } from '@/ui/theme/ThemeProvider';

/** Without a percent it only shows that something is going on. */
export function TransferBar({ label, percent }: { label: string; percent?: number }) {
  const { primary, disabledGrey } = useTheme().colors;
  return (
    <View accessible role="progressbar" aria-label={label} aria-valuenow={percent} style={styles.bar}>
      <ProgressBar
        percent={percent}
        style={{ backgroundColor: disabledGrey }}
        progressStyle={{ backgroundColor: primary }}
      />
      {percent === undefined && <Runner color={primary} />}
    </View>
  );
}

function Runner({ color }: { color: string }) {
  // Made in a state initializer, so that one Animator lasts through all redraws of the strip.
  const [animator] = useState(() => new Animator());
  useEffect(() => {
    animator.start(1400);
    return () => animator.end();
  }, [animator]);
  // Percentages count in the strip's own width, which is 40% of the bar. So -100% lies just
  // outside the left edge and 250%, being 2.5 * 40 = 100% of the bar, just outside the right; the
  // bar's hidden overflow cuts off the rest.
  const translateX = animator.value.interpolate({ inputRange: [0, 1], outputRange: ['-100%', '250%'] });
  return <Animated.View style={[styles.runner, { backgroundColor: color, transform: [{ translateX }] }]} />;
}

const styles = StyleSheet.create({
  bar: { height: 8, borderRadius: 4, marginVertical: 4, overflow: 'hidden' },
  runner: { position: 'absolute', top: 0, bottom: 0, width: '40%', borderRadius: 4 },
});
