/*
 * Draws the bordered row that opens the filter editor, with a label, a badge that counts the
 * applied values, and an icon at the far end. It keeps no state and passes the press on. The label
 * text, the icon and the badge are exported as well, so a change to them can reach beyond this
 * row.
 */
import Sliders from 'lucide-react-native/icons/sliders-horizontal';
import { Pressable, type PressableProps, View } from 'react-native';
import { localize } from '@/localization/localize';
import { isAndroid } from '@/platform/operatingSystem';
import { lineIcon } from '@/ui/icons/icon';
import { Callout, Caption1 } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';
import { useTheme } from '@/ui/theme/ThemeProvider';

export const filterByCategory = localize('LABEL')('Filter by Category');

export const ContentItemFilterIconView = lineIcon(Sliders);

interface ContentItemFilterStatusViewProps {
  /**
   * Shown as it is, so with no filter applied the badge reads 0.
   */
  selectedCount: number;
  onPress: () => void;
  testID?: string;
}

/**
 * The label may shrink, so a long translation wraps instead of pushing the badge and the icon out
 * of the row. The empty view takes all the width that is left, which moves the icon to the end.
 */
export function ContentItemFilterStatusView({
  selectedCount,
  onPress,
  testID,
}: ContentItemFilterStatusViewProps) {
  const { colors } = useTheme();
  return (
    <TouchableWrapper onPress={onPress} testID={testID}>
      <Row>
        <Callout style={{ flexShrink: 1 }}>{filterByCategory}</Callout>
        <CountBadge>{selectedCount}</CountBadge>
        <View style={{ flex: 1 }} />
        <ContentItemFilterIconView fill={colors.primary} />
      </Row>
    </TouchableWrapper>
  );
}

/** Ripples on Android, and fades elsewhere. */
const TouchableWrapper = (props: Pick<PressableProps, 'onPress' | 'testID' | 'children'>) => (
  <Pressable
    {...props}
    accessibilityRole="button"
    android_ripple={{ foreground: true }}
    style={({ pressed }) => pressed && !isAndroid && { opacity: 0.4 }}
  />
);

/**
 * A minimum height rather than a fixed one lets the row grow with large text or a wrapped label.
 */
const Row = styled(View, {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
  minHeight: 48,
  paddingHorizontal: 16,
  borderWidth: 1,
  borderColor: theme.colors.lightOutline,
  borderRadius: theme.styles.borderRadius,
  backgroundColor: theme.colors.cardViewColor,
});

/**
 * The minimum width keeps a single digit from making a thin badge, and longer numbers widen it.
 * Without the hidden overflow, iOS would draw the text's background with square corners.
 */
export const CountBadge = styled(Caption1, {
  minWidth: 22,
  paddingVertical: 3,
  paddingHorizontal: 4,
  borderRadius: 5,
  overflow: 'hidden',
  textAlign: 'center',
  fontWeight: '700',
  color: theme.colors.buttonTextColor,
  backgroundColor: theme.colors.primary,
});
