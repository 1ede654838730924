/*
 * Draws an arrow that a screen reader calls "Back"; where it leads is up to `onPress`.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left';
import type { StyleProp, ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '../accessibility/Touchable';
import { lineIcon } from '../icons/icon';
import { useTheme } from '../theme/ThemeProvider';

/**
 * Made once, outside the component: a type created during a render would be mounted anew each
 * time.
 */
const ArrowIcon = lineIcon(ArrowLeft);
const back = localize('BUTTON')('Back');

interface BackArrowProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Without it the arrow takes the theme's `white`.
   */
  fill?: string;
  testID?: string;
}

export function BackArrow({ onPress, style, fill, testID }: BackArrowProps) {
  const { colors } = useTheme();
  return (
    <Touchable accessibilityLabel={back} onPress={onPress} style={style} testID={testID}>
      <ArrowIcon width={32} height={32} fill={fill ?? colors.white} />
    </Touchable>
  );
}
