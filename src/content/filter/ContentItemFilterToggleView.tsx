/*
 * Draws one filter value as a chip that is announced as a checkbox. The chip has no state of its
 * own: `isSelected` picks the colors, the icon and the announced state together, and the press
 * handler and test id go straight to the touchable.
 */
import Check from 'lucide-react-native/icons/check';
import Plus from 'lucide-react-native/icons/plus';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { SubheadEmphasized } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface ContentItemFilterToggleViewProps {
  text: string;
  isSelected: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * Both icons are made once, outside the component. Made while drawing, they would be new component
 * types each time, and React would mount them afresh.
 */
const ContentItemFilterToggleSelectedIconView = lineIcon(Check);
const ContentItemFilterToggleNotSelectedIconView = lineIcon(Plus);

export function ContentItemFilterToggleView({
  text,
  isSelected,
  ...button
}: ContentItemFilterToggleViewProps) {
  const { primary, bottomViewColor } = useTheme().colors;
  // Selecting swaps the two colors: a selected chip is filled with the primary color and has its
  // text in the sheet's color. The border is primary in both cases, so an unselected chip keeps
  // its outline against the sheet.
  const [backgroundColor, color] = isSelected ? [primary, bottomViewColor] : [bottomViewColor, primary];
  const ContentItemFilterToggleIconView = isSelected
    ? ContentItemFilterToggleSelectedIconView
    : ContentItemFilterToggleNotSelectedIconView;
  return (
    <Touchable
      {...button}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      style={[styles.chip, { backgroundColor, borderColor: primary }]}
    >
      <SubheadEmphasized style={[styles.text, { color }]}>{text}</SubheadEmphasized>
      <ContentItemFilterToggleIconView width={18} height={18} fill={color} />
    </Touchable>
  );
}

/**
 * The limited width and the shrinking text make a long value wrap inside its chip.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    minHeight: 40,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 20,
  },
  text: { flexShrink: 1 },
});
