/*
 * Draws a card that can be ticked and, if the caller wants it, opened. The card keeps no state:
 * the checkbox shows the value it is given and reports a change to the caller, who must pass the
 * new value back. The content is built once and then put either into a pressable or into a plain
 * view.
 */
import type { PropsWithChildren } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Card } from '@/ui/cards/Card';
import { Chevron } from '@/ui/icons/Chevron';
import { Checkbox } from '@/ui/selection/Checkbox';
import { isDarkThemeEnable } from '@/ui/theme/isDarkThemeEnable';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface SelectionCardProps {
  /** Names the checkbox to a screen reader. */
  name: string;
  /**
   * Together with onValueChange this is all that remains in the rest object choice, which goes to
   * the checkbox as it is. A new prop that isn't destructured would end up there too.
   */
  isSelected: boolean;
  onValueChange: (isSelected: boolean) => void;
  /**
   * Without it the body is a plain view, and only the checkbox reacts.
   */
  onPress?: () => void;
  variant?: 'circle' | 'square';
  /**
   * Shown by default, even when there is no onPress; a card that opens nothing has to turn it off.
   */
  showChevron?: boolean;
  checkboxColor?: string;
  checkboxFill?: string;
  style?: StyleProp<ViewStyle>;
}

/** The checkbox stands beside the pressable body, not in it: each is a control of its own. */
export function SelectionCard({
  name,
  onPress,
  variant = 'circle',
  showChevron = true,
  checkboxColor,
  checkboxFill,
  style,
  children,
  ...choice
}: PropsWithChildren<SelectionCardProps>) {
  const { colors } = useTheme();
  const body = (
    <>
      <View style={styles.content}>{children}</View>
      {showChevron && <Chevron />}
    </>
  );
  // The caller's style comes last, so it can override the background and the bottom margin.
  return (
    <Card style={[styles.card, { backgroundColor: colors.backgroundColor }, style]}>
      <View style={styles.row}>
        <Checkbox
          {...choice}
          accessibilityLabel={name}
          variant={variant}
          fill={checkboxFill ?? colors.primary}
          color={checkboxColor ?? (isDarkThemeEnable() ? colors.backgroundLightColor : colors.white)}
        />
        {onPress ? (
          <Pressable
            accessibilityRole="button"
            android_ripple={{ foreground: true }}
            onPress={onPress}
            style={({ pressed }) => [styles.body, pressed && styles.pressed]}
          >
            {body}
          </Pressable>
        ) : (
          <View style={styles.body}>{body}</View>
        )}
      </View>
    </Card>
  );
}

/**
 * The body's left padding of 6 and the row's gap of 10 put 16 between checkbox and content. The 6
 * belongs to the pressable area, the 10 doesn't.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 12 },
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16, gap: 10 },
  body: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingLeft: 6 },
  pressed: { opacity: 0.6 },
  content: { flex: 1 },
});
