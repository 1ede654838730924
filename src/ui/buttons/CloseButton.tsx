/*
 * Draws a cross that a screen reader calls "Close"; hiding something is up to `onPress`.
 */
import X from 'lucide-react-native/icons/x';
import type { StyleProp, ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { useTheme } from '../theme/ThemeProvider';

const Cross = lineIcon(X);
const close = localize('BUTTON')('Close');

interface CloseButtonProps {
  onPress?: () => void;
  /**
   * Sizes the cross, not the area that can be hit: a control of 24 by 24 gets 12 points more on
   * each side from `Touchable`.
   */
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  fill?: string;
  /**
   * Tells what is closed, as the label is the same everywhere; the floating sheet passes its
   * title.
   */
  accessibilityHint?: string;
  testID?: string;
}

export function CloseButton({
  onPress,
  width = 32,
  height = 32,
  style,
  fill,
  accessibilityHint,
  testID,
}: CloseButtonProps) {
  const { colors } = useTheme();
  return (
    <Touchable
      accessibilityLabel={close}
      accessibilityHint={accessibilityHint}
      onPress={onPress}
      style={style}
      testID={testID}
    >
      <Cross width={width} height={height} fill={fill ?? colors.closeButtonColor} />
    </Touchable>
  );
}
