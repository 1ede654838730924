/*
 * Shows one support offer as a card with a button, borrowing CalloutList for a single row of icon
 * and texts. The same onPress serves the card and the button unless the card's own press is turned
 * off.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DarkButton } from '@/ui/buttons/PillButtons';
import type { IconComponent } from '@/ui/icons/icon';
import { useTheme } from '@/ui/theme/ThemeProvider';
import { CalloutList } from '../offer/CalloutList';
import { SupportCard } from '../offer/SupportCard';

interface TechSupportCardViewProps {
  style?: StyleProp<ViewStyle>;
  title: string;
  description: string;
  icon: IconComponent;
  buttonText: string;
  onPress: () => void;
  /** Only the button can be pressed, not the card around it. */
  disabled?: boolean;
}

/**
 * The rest is title and description, just what a callout item needs besides its icon and color.
 */
export function TechSupportCardView({
  style,
  icon,
  buttonText,
  onPress,
  disabled = false,
  ...texts
}: TechSupportCardViewProps) {
  // Icons that set their own color, such as CalendarClockIcon, don't use it.
  const iconColor = useTheme().colors.defaultTextColor;
  return (
    <SupportCard style={style} onPress={disabled ? undefined : onPress}>
      <CalloutList showTitle={false} listItems={[{ ...texts, Icon: icon, iconColor }]} />
      <View style={styles.button}>
        <DarkButton title={buttonText} onPress={onPress} />
      </View>
    </SupportCard>
  );
}

const styles = StyleSheet.create({ button: { marginTop: 8, marginHorizontal: 8 } });
