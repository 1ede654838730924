/*
 * Draws a button, filled or outlined, around a title or the caller's children. One colour, worked
 * out from the disabled and held states, serves as the filling or as the border and title. The
 * outer view carries the look, and the Pressable inside it takes the touches.
 */
import { type PropsWithChildren, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isAndroid, isBrowser } from '@/platform/operatingSystem';
import { colors } from './colors';
import { Text } from './Text';

export interface ButtonProps {
  /** Without it, the children show. */
  title?: string;
  /**
   * Called without the press event.
   */
  onPress: () => void;
  /**
   * Comes first in the style list, so the button's own radius and colours win over it.
   */
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  variant?: 'primary' | 'secondary';
  accessibilityLabel?: string;
  /**
   * Only tells assistive technology; the button can still be pressed unless it is disabled too.
   */
  isBusy?: boolean;
}

/**
 * Where the ripple shows the press, the colour stays as it is.
 */
const hasRipple = isAndroid && !isBrowser;

export function Button({
  title,
  onPress,
  style,
  disabled = false,
  variant = 'primary',
  accessibilityLabel,
  isBusy,
  children,
}: PropsWithChildren<ButtonProps>) {
  const [isHeld, setHeld] = useState(false);
  const enabledColor = isHeld && !hasRipple ? colors.buttonBackgroundPressed : colors.buttonBackground;
  const color = disabled ? colors.buttonBackgroundDisabled : enabledColor;
  const isPrimary = variant === 'primary';
  return (
    <View
      style={[
        style,
        styles.face,
        isPrimary ? { backgroundColor: color } : [styles.outlined, { borderColor: color }],
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        aria-busy={isBusy}
        disabled={disabled}
        android_ripple={{ color: colors.buttonBackgroundPressed, borderless: true }}
        onPress={() => onPress()}
        onPressIn={() => setHeld(true)}
        onPressOut={() => setHeld(false)}
      >
        {title ? (
          <Text
            variant="button"
            style={[styles.title, { color: isPrimary ? colors.onButtonBackground : color }]}
          >
            {title}
          </Text>
        ) : (
          children
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  face: { borderRadius: 6, justifyContent: 'center' },
  outlined: { borderWidth: 2, backgroundColor: colors.onButtonBackground },
  title: { padding: 14, textAlign: 'center' },
});
