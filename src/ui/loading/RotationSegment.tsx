import { Animated, StyleSheet } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import { useSpin } from './Animator';
import { describeArc } from './arc';

export interface RotationSegmentProps {
  circleRadius?: number;
  /** Milliseconds for a full turn. */
  rate?: number;
  scanning?: boolean;
  color?: string;
  /** Of the full circle under the arc. */
  ringColor?: string;
  strokeWidth?: number;
  segmentWidth?: number;
  width?: number;
  height?: number;
  /** How far the drawing lies from the left and upper edges of its parent. */
  absoluteOffset?: number;
}

/** A quarter of a circle that turns while `scanning`. */
export function RotationSegment({
  circleRadius = 1,
  rate,
  scanning,
  color,
  ringColor = 'transparent',
  strokeWidth = 7,
  segmentWidth = 9,
  width = 200,
  height = 200,
  absoluteOffset = 12,
}: RotationSegmentProps) {
  const { loadingIndicator } = useTheme().colors;
  const rotate = useSpin(scanning, rate);

  const place = { left: absoluteOffset, top: absoluteOffset, width, height };
  return (
    <Animated.View style={[styles.segment, place, { transform: [{ rotate }] }]}>
      <Svg width={width} height={height}>
        <Circle
          cx={width / 2}
          cy={height / 2}
          r={circleRadius}
          fill="none"
          stroke={ringColor}
          strokeWidth={strokeWidth}
        />
        <Path
          d={describeArc(width / 2, height / 2, circleRadius, 315, 45)}
          fill="none"
          stroke={color ?? loadingIndicator}
          strokeWidth={segmentWidth}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ segment: { position: 'absolute' } });
