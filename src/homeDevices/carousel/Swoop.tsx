import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface SwoopProps {
  width: number;
  /** The left edge and the width of the item that it marks. */
  start: number;
  lineWidth: number;
  style?: StyleProp<ViewStyle>;
}

/** The bar under the name in view. */
export const Swoop = ({ width, start, lineWidth, style }: SwoopProps) => (
  <View style={style} aria-hidden>
    <Svg width={width} height={20}>
      <Path
        d={`M${start + 12} 3H${start + lineWidth - 12}`}
        stroke={useTheme().colors.white}
        strokeWidth={5}
      />
    </Svg>
  </View>
);
