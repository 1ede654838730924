import {
  type AccessibilityRole,
  type StyleProp,
  StyleSheet,
  Text,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import type { HitSlop } from './calculateHitSlop';

interface BrowserTouchAreaProps {
  slop?: HitSlop;
  /** Of the control: its border lies outside the box that the area is placed in. */
  style?: StyleProp<ViewStyle>;
  hint?: string;
  hintId: string;
}

/** Browsers know neither hit slops nor hints: an unseen area around the control, and an unseen text in it. */
export const BrowserTouchArea = ({ slop, style, hint, hintId }: BrowserTouchAreaProps) => (
  <>
    {slop && (
      <View style={[styles.area, beyond(slop, Number(StyleSheet.flatten(style)?.borderWidth ?? 0))]} />
    )}
    {hint && (
      <Text id={hintId} style={styles.hint}>
        {hint}
      </Text>
    )}
  </>
);

const beyond = (slop: HitSlop, border: number) => ({
  top: -slop.top - border,
  bottom: -slop.bottom - border,
  left: -slop.left - border,
  right: -slop.right - border,
});

/** The space bar presses buttons in browsers, but not yet these, which we draw. */
const deafToSpace: AccessibilityRole[] = ['checkbox', 'radio', 'menuitem', 'tab'];

export const spacePresses = ({ accessibilityRole, disabled, onPress }: TouchableOpacityProps) =>
  accessibilityRole &&
  deafToSpace.includes(accessibilityRole) &&
  !disabled && {
    onKeyDownCapture: (event: { key: string; preventDefault(): void }) => {
      if (event.key !== ' ') return;
      event.preventDefault();
      (onPress as (() => void) | undefined)?.();
    },
  };

const styles = StyleSheet.create({
  area: { position: 'absolute' },
  hint: { display: 'none' },
});
