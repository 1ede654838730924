/*
 * Draws one tab for a kind of contact, with an icon above a coloured line and a title beside it.
 * It keeps no state: the parent says whether it is selected and changes that when onPressTab is
 * called.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import type { IconComponent } from '@/ui/icons/icon';
import { Callout } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

interface ContactOptionTabProps {
  isSelected: boolean;
  Icon: IconComponent;
  onPressTab: () => void;
  tabTitle: string;
  accessibilityLabel: string;
  accessibilityHint: string;
}

export function ContactOptionTab({
  isSelected,
  Icon,
  onPressTab,
  tabTitle,
  accessibilityLabel,
  accessibilityHint,
}: ContactOptionTabProps) {
  const { primaryMain } = useTheme().colors;
  // Icon and title share this colour, while the line below has its own grey when the tab isn't
  // selected. Screen readers learn of the selection through accessibilityState, not the colour.
  const color = isSelected ? primaryMain : '#68758B';
  return (
    <Touchable
      onPress={onPressTab}
      accessibilityLabel={accessibilityLabel}
      accessibilityHint={accessibilityHint}
      accessibilityState={{ selected: isSelected }}
      style={[styles.tab, { borderBottomColor: isSelected ? primaryMain : '#DBE1E2' }]}
    >
      <Icon width={24} height={24} fill={color} />
      <Callout style={{ color }}>{tabTitle}</Callout>
    </Touchable>
  );
}

/**
 * The line is 2 wide in both states and changes its colour alone, so selecting a tab doesn't shift
 * the layout. With flex: 1, tabs side by side share the width equally.
 */
const styles = StyleSheet.create({
  tab: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingVertical: 12,
    borderBottomWidth: 2,
  },
});
