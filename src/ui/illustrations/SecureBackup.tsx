/*
 * Holds the drawing of the "tools" topic, in a module of its own so that it can be loaded on
 * demand. The box is 44 units wide, so at a width of 44 the stroke is 3 thick.
 */
import Svg, { Path } from 'react-native-svg';
import { useTheme } from '../theme/ThemeProvider';
import type { Drawings } from './drawings';

/** A cloud that takes something up, for the tool "Secure Backup". */
const SecureBackup = ({ width, height }: { width: number; height: number }) => (
  <Svg width={width} height={height} viewBox="0 0 44 44">
    <Path
      d="M12.5 34a9 9 0 0 1-1.2-17.9 12 12 0 0 1 22.9 2.2A8 8 0 0 1 33 34h-3.5M22 37V23m-6 6 6-6 6 6"
      fill="none"
      stroke={useTheme().colors.primaryMain}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

export const tools: Drawings = { secureBackup: SecureBackup };
