/*
 * Shows a bordered alert with an icon, a header, a message and fixed advice, and gives the same
 * three texts as one string to a live region. Nothing is drawn unless `isVisible` is true.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { useLiveRegion } from '../../accessibility/useAnnouncement';
import { type IconComponent, lineIcon } from '../../icons/icon';
import { useTheme } from '../../theme/ThemeProvider';

interface ErrorMessageProps {
  isVisible?: boolean;
  Icon?: IconComponent;
  header: string;
  message?: string;
}

const ErrorIcon = lineIcon(CircleAlert);
/**
 * Shared by the drawn banner and the live region text, so that both end in the same words.
 */
const advice = 'Please try again later.';

/** A banner for a form that couldn't be sent. */
export function ErrorMessage({
  isVisible = false,
  Icon = ErrorIcon,
  header,
  message = "Something isn't working right.",
}: ErrorMessageProps) {
  const { redErrorColor } = useTheme().colors;
  // Called before the early return because hooks must run in the same order at each render; while
  // hidden, it gets undefined instead of a text.
  const live = useLiveRegion(isVisible ? `${header} ${message} ${advice}` : undefined);
  if (!isVisible) return null;
  // One object for the three texts; the border and icon take the same red directly.
  const color = { color: redErrorColor };
  return (
    <View {...live} accessibilityRole="alert" style={[styles.banner, { borderColor: redErrorColor }]}>
      <Icon fill={redErrorColor} />
      <View style={styles.lines}>
        <Text style={[styles.header, color]}>{header}</Text>
        <Text style={[styles.line, color]}>{message}</Text>
        <Text style={[styles.line, color]}>{advice}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingLeft: 18,
    marginHorizontal: '5%',
    marginVertical: 16,
    borderWidth: 1,
    borderRadius: 8,
  },
  lines: { flexShrink: 1, paddingVertical: 8, paddingHorizontal: 16 },
  header: { fontSize: 16, fontWeight: '500', lineHeight: 28 },
  line: { fontSize: 16, fontWeight: '400', lineHeight: 28 },
});
