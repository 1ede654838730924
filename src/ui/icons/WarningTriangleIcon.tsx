import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';

/** A warning triangle with the exclamation mark cut out. */
export const WarningTriangleIcon = () => (
  <Svg width={32} height={32} viewBox="0 0 32 32" aria-hidden>
    <Path
      fill={useTheme().colors.warningIconColor}
      fillRule="evenodd"
      d={`M17.2 4.7 29 25.3a1.36 1.36 0 0 1-1.2 2.04H4.2A1.36 1.36 0 0 1 3 25.3L14.8 4.7a1.38 1.38 0 0 1 2.4 0Z
        M16 12a1.335 1.335 0 0 0-1.335 1.335v5.33a1.335 1.335 0 0 0 2.67 0v-5.33A1.335 1.335 0 0 0 16 12Z
        M16 21.67a1.33 1.33 0 1 0 0 2.66 1.33 1.33 0 0 0 0-2.66Z`}
    />
  </Svg>
);
