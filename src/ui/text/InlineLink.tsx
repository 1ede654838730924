import { Text, type TextProps } from 'react-native';
import { isBrowser } from '@/platform/operatingSystem';

interface InlineLinkProps extends TextProps {
  onPress?: () => void;
}

/** A phrase to press inside a run of text. It is text itself: an iPhone's screen reader finds nothing else there. */
export const InlineLink = ({ onPress, ...text }: InlineLinkProps) => (
  <Text accessibilityRole="link" onPress={onPress} {...(isBrowser && enterPresses(onPress))} {...text} />
);

/** A browser's keyboard presses only links that lead to a page. */
const enterPresses = (onPress?: () => void) => ({
  onKeyDown: ({ key }: { key: string }) => key === 'Enter' && onPress?.(),
});
