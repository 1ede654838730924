/*
 * Draws the shield and its rings at one fixed size, then scales the whole to the height the screen
 * can spare. As a memo it is skipped when the parent renders again with the same props.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Ellipse, Path } from 'react-native-svg';
import { usePictureHeight } from '@/ui/illustrations/usePictureHeight';
import { RotationSegment } from '@/ui/loading/RotationSegment';

const rings = [
  { circleRadius: 30, rate: 1000 },
  { circleRadius: 55, rate: 2500 },
  { circleRadius: 80, rate: 2000 },
];

const room = 225;
/**
 * Equals twice the largest radius plus the stroke width, 2 * 80 + 5, so it has to change with
 * either of them.
 */
const outerRing = 165;

interface ScanDialProps {
  scanning: boolean;
  /** Of the shield and the rings. */
  strokeColor: string;
  /** Of the segments that turn. */
  progressColor: string;
  bugColor: string;
}

/** A shield with a bug, in three rings that turn while a scan runs. */
export const ScanDial = memo(({ scanning, strokeColor, progressColor, bugColor }: ScanDialProps) => {
  const height = usePictureHeight(room);
  // Shrinks but never enlarges. A height of 225 gives 209 / 165, capped at 1; a height of 140
  // gives 124 / 165, about 0.75. The transform leaves the layout size at 225, so the margins take
  // off the rest: (140 - 225) / 2 is -42.5 above and below.
  const scale = Math.min(1, (height - 16) / outerRing);
  return (
    <View style={[styles.dial, { marginVertical: (height - room) / 2, transform: [{ scale }] }]} aria-hidden>
      <Svg width={36} height={36} viewBox="-10 -10 20 20">
        <Path
          d="M0-10c3 2 5.5 3 8.5 3v6C8.5 4.5 5 8 0 10c-5-2-8.5-5.5-8.5-11v-6c3 0 5.5-1 8.5-3Z"
          fill={strokeColor}
        />
        <Ellipse cy={0.6} rx={2.5} ry={3.4} fill={bugColor} />
        <Path
          d="M-4.6.6h9.2M-4-2.4l8 6M4-2.4l-8 6M-1.8-4.6 0-2.4l1.8-2.2"
          fill="none"
          stroke={bugColor}
          strokeWidth={0.9}
          strokeLinecap="round"
        />
      </Svg>
      {rings.map((size) => (
        <RotationSegment
          key={size.circleRadius}
          {...size}
          scanning={scanning}
          strokeWidth={5}
          ringColor={strokeColor}
          color={progressColor}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  dial: { width: room, height: room, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
