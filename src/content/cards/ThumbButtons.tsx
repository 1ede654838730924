/*
 * Draws a thumbs-up and a thumbs-down button in the bottom corner of its parent and remembers
 * which was pressed last. That choice is local state: it colours the icon, tells screen readers
 * which button is selected, and is gone once the component unmounts. The callbacks report each
 * press, but the parent can't set the choice.
 */
import type { LucideIcon } from 'lucide-react-native';
import Down from 'lucide-react-native/icons/thumbs-down';
import Up from 'lucide-react-native/icons/thumbs-up';
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { useTheme } from '@/ui/theme/ThemeProvider';

export interface ThumbActions {
  onThumbsUp: () => void;
  onThumbsDown: () => void;
}

interface ThumbProps {
  activeColor: string;
  inActiveColor: string;
  pressed?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Filled when pressed and an outline otherwise. It is hidden from screen readers, since the button
 * around it carries the label.
 */
const Thumb = ({ Icon, activeColor, inActiveColor, pressed, style }: ThumbProps & { Icon: LucideIcon }) => (
  <Icon
    size={32}
    strokeWidth={1.4}
    color={pressed ? activeColor : inActiveColor}
    fill={pressed ? activeColor : 'none'}
    style={style}
    aria-hidden
  />
);

const ThumbsUp = (props: ThumbProps) => <Thumb Icon={Up} {...props} />;
const ThumbsDown = (props: ThumbProps) => <Thumb Icon={Down} {...props} />;

const label = localize('LABEL');
const like = {
  accessibilityLabel: label('Thumbs up'),
  accessibilityHint: label('Activate to like this item'),
};
const dislike = {
  accessibilityLabel: label('Thumbs down'),
  accessibilityHint: label('Activate to dislike this item'),
};

/**
 * The card details use it too, to keep their chip clear of the thumbs. An icon of 32 leaves (48 -
 * 32) / 2 = 8 on each side.
 */
export const THUMB_SIZE = 48;

export function ThumbButtons({ onThumbsUp, onThumbsDown }: ThumbActions) {
  const { colors } = useTheme();
  // One value for both thumbs, so they can't be selected together. Pressing the same thumb again
  // doesn't clear it, and calls the callback once more.
  const [pressed, setPressed] = useState<'up' | 'down'>();
  const look = { activeColor: colors.primary, inActiveColor: colors.grayAccent };
  const button = (thumb: 'up' | 'down', onPress: () => void) => ({
    style: styles.button,
    accessibilityState: { selected: pressed === thumb },
    onPress() {
      setPressed(thumb);
      onPress();
    },
  });
  return (
    <View style={styles.corner}>
      <Touchable {...like} {...button('up', onThumbsUp)}>
        <ThumbsUp {...look} pressed={pressed === 'up'} />
      </Touchable>
      <Touchable {...dislike} {...button('down', onThumbsDown)}>
        <ThumbsDown {...look} pressed={pressed === 'down'} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  corner: { position: 'absolute', end: 8, bottom: 4, flexDirection: 'row' },
  button: { width: THUMB_SIZE, height: THUMB_SIZE, alignItems: 'center', justifyContent: 'center' },
});
