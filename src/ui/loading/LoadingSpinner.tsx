import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { RotationSegment, type RotationSegmentProps } from './RotationSegment';

interface LoadingSpinnerProps
  extends Pick<
    RotationSegmentProps,
    'rate' | 'color' | 'width' | 'height' | 'segmentWidth' | 'absoluteOffset'
  > {
  radius?: number;
  style?: StyleProp<ViewStyle>;
}

/** What a screen shows while it loads. */
export const LoadingSpinner = ({ radius, style, ...segment }: LoadingSpinnerProps) => (
  <View style={[styles.box, style]}>
    <View style={{ width: segment.width ?? 225, height: segment.height ?? 225 }}>
      <RotationSegment {...segment} circleRadius={radius} scanning />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { width: '100%', height: 400, alignItems: 'center', justifyContent: 'center' },
});
