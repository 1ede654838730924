import { type StyleProp, StyleSheet, TouchableWithoutFeedback, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';

interface OutsideAreaProps {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const dismiss = localize('LABEL')('Dismiss');
const dismissHint = localize('LABEL')('Activate to dismiss');

/** What surrounds an overlay's box: a button for the screen reader too, if a press on it does anything. */
export const OutsideArea = ({ onPress, style }: OutsideAreaProps) => (
  <TouchableWithoutFeedback
    onPress={onPress}
    accessible={onPress !== undefined}
    aria-hidden={!onPress}
    focusable={false}
    accessibilityRole={onPress && 'button'}
    accessibilityLabel={onPress && dismiss}
    accessibilityHint={onPress && dismissHint}
  >
    <View style={[StyleSheet.absoluteFill, style]} />
  </TouchableWithoutFeedback>
);
