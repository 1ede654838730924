import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';

interface BackgroundProps {
  style?: StyleProp<ViewStyle>;
  radius: number;
  /** Of the middle of the hole's right half circle. */
  right: number;
  bottom: number;
  /** The straight part between the half circles. */
  cutoutWidth?: number;
}

/** A dark mask with a hole in the form of a pill. */
export function Background({ style, radius: r, right, bottom, cutoutWidth = 0 }: BackgroundProps) {
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const x = width - right;
  const y = height - bottom;
  const left = x - cutoutWidth;
  const hole = `M${left} ${y - r}A${r} ${r} 0 0 0 ${left} ${y + r}H${x}A${r} ${r} 0 0 0 ${x} ${y - r}Z`;
  return (
    <View aria-hidden style={style} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Svg width="100%" height="100%" viewBox={`0 0 ${width || 1} ${height || 1}`}>
        <Path d={`M0 0H${width}V${height}H0Z${hole}`} fill="#000000dd" fillRule="evenodd" />
      </Svg>
    </View>
  );
}
