/*
 * Draws a turning arc in a centred box that is announced as a loading progress bar.
 * `ScreenSpinner` fills in rate, radius and colour, and `LoadingSpinner` passes them on to the
 * segment that turns.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { useTheme } from '../theme/ThemeProvider';
import { RotationSegment, type RotationSegmentProps } from './RotationSegment';
import { useLateColor } from './useLateColor';

interface LoadingSpinnerProps
  extends Pick<
    RotationSegmentProps,
    'rate' | 'color' | 'width' | 'height' | 'segmentWidth' | 'absoluteOffset'
  > {
  /**
   * Left out, it falls back to the segment's own radius of 1, so callers normally give one.
   */
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a screen shows while it loads. */
export const LoadingSpinner = ({ radius, style, ...segment }: LoadingSpinnerProps) => (
  <View
    testID="loading-spinner"
    accessible
    role="progressbar"
    aria-label={localize('LABEL')('Loading')}
    style={[styles.box, style]}
  >
    <View style={{ width: segment.width ?? 225, height: segment.height ?? 225 }}>
      <RotationSegment {...segment} circleRadius={radius} scanning />
    </View>
  </View>
);

/** The usual one: large, a turn a second, and in the tenant's colour unless it is given another. */
export function ScreenSpinner({ color, style }: Pick<LoadingSpinnerProps, 'color' | 'style'>) {
  const { primary } = useTheme().colors;
  // A radius of 90 plus half the default stroke of 9 reaches 94.5, which fits the 100 from the
  // middle to the edge of the default drawing.
  return <LoadingSpinner rate={1000} radius={90} color={useLateColor(color ?? primary)} style={style} />;
}

const styles = StyleSheet.create({
  box: { width: '100%', height: 400, alignItems: 'center', justifyContent: 'center' },
});
