/*
 * Draws a disc whose tick is a hole: the even-odd rule leaves the inner outline unpainted, so the
 * background shows through.
 */
import Svg, { Path } from 'react-native-svg';

export const CheckedCircleIcon = ({ fill = '#000', size = 28 }: { fill?: string; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 28 28">
    <Path
      fill={fill}
      fillRule="evenodd"
      d="M14 .5a13.5 13.5 0 1 1 0 27 13.5 13.5 0 0 1 0-27ZM7.5 15.4l4.85 4.84 8.49-9.49-1.68-1.5-6.91 7.71L9.1 13.8Z"
    />
  </Svg>
);
