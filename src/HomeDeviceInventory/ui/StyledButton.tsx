import type { ComponentType, PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { BusyIndicator } from '@/ui/loading/BusyIndicator';
import type { ColorToken } from '@/ui/theme/colorTokens';
import { useTheme } from '@/ui/theme/ThemeProvider';

type Variant = ColorToken | 'ghost';

interface StyledButtonProps {
  title: string;
  variant: Variant;
  onPress: () => void;
  Icon?: ComponentType;
  outline?: boolean;
  disabled?: boolean;
  /** Alone, it doesn't keep the button from being pressed. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function StyledButton({
  title,
  variant,
  Icon,
  outline = false,
  disabled,
  loading,
  style,
  ...button
}: StyledButtonProps) {
  const { colors } = useTheme();
  const isGhost = variant === 'ghost';
  const color = isGhost ? 'transparent' : colors[disabled ? 'statusDisabled' : variant];
  return (
    <Touchable
      {...button}
      accessibilityLabel={title}
      aria-busy={loading}
      disabled={disabled}
      style={[styles.button, { borderColor: color, backgroundColor: outline ? 'transparent' : color }, style]}
    >
      {loading ? (
        <BusyIndicator aria-hidden color="#FFFFFF" />
      ) : (
        <>
          {Icon && <Icon />}
          <ButtonText disabled={disabled} variant={variant} invertTextColor={!outline && !isGhost}>
            {title}
          </ButtonText>
        </>
      )}
    </Touchable>
  );
}

interface ButtonTextProps {
  variant?: Variant;
  disabled?: boolean;
  /** The label stands on a filled button. */
  invertTextColor?: boolean;
}

function labelColor({ variant, disabled, invertTextColor }: ButtonTextProps): ColorToken {
  // Also when disabled: grey on grey couldn't be read.
  if (invertTextColor) return 'textInverted';
  if (disabled) return 'statusDisabled';
  return variant === 'ghost' ? 'linkTextColor' : 'primaryMain';
}

export function ButtonText({ children, ...look }: PropsWithChildren<ButtonTextProps>) {
  const { colors } = useTheme();
  return <Text style={[styles.label, { color: colors[labelColor(look)] }]}>{children}</Text>;
}

const styles = StyleSheet.create({
  button: {
    minHeight: 50,
    borderRadius: 50,
    borderWidth: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginVertical: 16,
    marginHorizontal: 32,
  },
  label: {
    flexShrink: 1,
    fontWeight: '500',
    fontSize: 16,
    lineHeight: 28,
    letterSpacing: 0.5,
    paddingHorizontal: 12,
  },
});
