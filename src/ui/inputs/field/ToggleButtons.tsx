/*
 * Draws two icon buttons for a field, one that shows or hides a password and one with a padlock.
 * Neither keeps state: the caller holds `isVisible` and changes it in `onPress`, and the next
 * render picks the icon.
 */
import Eye from 'lucide-react-native/icons/eye';
import EyeOff from 'lucide-react-native/icons/eye-off';
import Lock from 'lucide-react-native/icons/lock';
import LockOpen from 'lucide-react-native/icons/lock-open';
import { localize } from '@/localization/localize';
import { Touchable } from '../../accessibility/Touchable';
import { useTheme } from '../../theme/ThemeProvider';

interface ToggleButtonProps {
  /** Whether the field shows its text. */
  isVisible: boolean;
  onPress: () => void;
}

const label = localize('LABEL');
const hide = { label: label('Hide password'), hint: label('Activate to hide your password') };
const show = { label: label('Show password'), hint: label('Activate to show your password') };

export function VisibilityToggleButton({ isVisible, onPress }: ToggleButtonProps) {
  const { placeholderTextColor } = useTheme().colors;
  // The icon tells the present state, while the text names what a press does: with `isVisible`
  // true an open eye goes with "Hide password".
  const Icon = isVisible ? Eye : EyeOff;
  const text = isVisible ? hide : show;
  return (
    <Touchable accessibilityLabel={text.label} accessibilityHint={text.hint} onPress={onPress}>
      <Icon size={32} strokeWidth={1.5} color={placeholderTextColor} />
    </Touchable>
  );
}

export function EncryptionToggleButton({ isVisible, onPress }: ToggleButtonProps) {
  const { placeholderTextColor } = useTheme().colors;
  const Icon = isVisible ? LockOpen : Lock;
  return (
    <Touchable onPress={onPress}>
      <Icon size={32} strokeWidth={1.5} color={placeholderTextColor} />
    </Touchable>
  );
}
