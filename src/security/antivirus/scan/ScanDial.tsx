import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, Path } from 'react-native-svg';
import { RotationSegment } from '@/ui/loading/RotationSegment';
import { useTheme } from '@/ui/theme/ThemeProvider';
import type { SCAN_STATE } from './scanSummary';

const rings = [
  { circleRadius: 30, rate: 1000 },
  { circleRadius: 55, rate: 2500 },
  { circleRadius: 80, rate: 2000 },
];

const paints = {
  READY: ['scanDialColor', 'initialProgressColor'],
  SCANNING: ['scanDialColor', 'scanningProgressColor'],
  COMPLETE: ['completeStrokeColor', 'completeProgressColor'],
  DEFECT: ['defetecteStrokeColor', 'defetecteProgressColor'],
} as const;

/** A shield with a bug, in three rings that turn while a scan runs. */
export const ScanDial = memo(({ scanPhase }: { scanPhase: SCAN_STATE }) => {
  const { colors } = useTheme();
  const [ring, segment] = paints[scanPhase];
  return (
    <View style={styles.dial} aria-hidden>
      <Svg width={36} height={36} viewBox="-10 -10 20 20">
        <Path
          d="M0-10c3 2 5.5 3 8.5 3v6C8.5 4.5 5 8 0 10c-5-2-8.5-5.5-8.5-11v-6c3 0 5.5-1 8.5-3Z"
          fill={colors[ring]}
        />
        <Ellipse cy={0.6} rx={2.5} ry={3.4} fill={colors.backgroundColor} />
        <Path
          d="M-4.6.6h9.2M-4-2.4l8 6M4-2.4l-8 6M-1.8-4.6 0-2.4l1.8-2.2"
          fill="none"
          stroke={colors.backgroundColor}
          strokeWidth={0.9}
          strokeLinecap="round"
        />
      </Svg>
      {rings.map((size) => (
        <RotationSegment
          key={size.circleRadius}
          {...size}
          scanning={scanPhase === 'SCANNING'}
          strokeWidth={5}
          ringColor={colors[ring]}
          color={colors[segment]}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dial: { width: 225, height: 225, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
