/*
 * Shows a problem in two lines, what happened and what to do, and announces it to screen readers.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, View } from 'react-native';
import { useLiveRegion } from '@/ui/accessibility/useAnnouncement';
import { keepsSize } from '@/ui/icons/icon';
import { Callout, Subhead } from '@/ui/text/typography';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface ReceiptProblem {
  messageText: string;
  actionText: string;
}

export function PurchaseReceiptErrorMessage({ messageText, actionText }: ReceiptProblem) {
  const color = useTheme().colors.redErrorColor;
  // Both texts go in one string, so that the announcement holds the advice as well as the message.
  const live = useLiveRegion(`${messageText} ${actionText}`);
  return (
    <View {...live} accessible accessibilityRole="alert" style={styles.block}>
      <View style={styles.row}>
        <CircleAlert color={color} size={20} style={keepsSize} aria-hidden />
        <Callout style={[styles.message, { color }]}>{messageText}</Callout>
      </View>
      <Subhead style={[styles.action, { color }]}>{actionText}</Subhead>
    </View>
  );
}

/**
 * The action's left margin of 28 is the icon's 20 plus the gap of 8, so its text lines up with the
 * message above.
 */
const styles = StyleSheet.create({
  block: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  message: { flex: 1, fontWeight: '600' },
  action: { fontWeight: '400', marginLeft: 28 },
});
