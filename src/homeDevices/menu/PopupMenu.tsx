/*
 * Shows a menu in a portal above the screen, next to the button that opened it. Its place depends
 * on two things that arrive separately, the button's position and the menu's own size, so it is
 * laid out invisibly first and shown once both are known.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Touchable } from '@/ui/accessibility/Touchable';
import { MenuLayer } from '@/ui/modal/MenuLayer';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { Portal } from '@/ui/portal/Portal';
import { Body } from '@/ui/text/typography';
import { styled, theme } from '@/ui/theme/styled';

/** The upper right corner of the menu's button, in the window. */
export interface Anchor {
  right: number;
  top: number;
}

interface PopupMenuProps {
  label: string;
  /** The menu can't be seen until it is known. */
  anchor?: Anchor;
  items: readonly { text: string; onPress: () => void; disabled?: boolean }[];
  onClose: () => void;
}

export function PopupMenu(props: PopupMenuProps) {
  // The back action closes the menu for as long as it is mounted; there is no separate visible
  // flag.
  useDismissByBack(true, props.onClose);
  return (
    <Portal>
      <Layer {...props} />
    </Portal>
  );
}

const margin = 8;

function Layer({ label, anchor, items, onClose }: PopupMenuProps) {
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const [size, setSize] = useState<{ width: number; height: number }>();
  // Right edges are lined up, but the menu keeps 8 from the left: an anchor at 150 and a width of
  // 200 give max(8, -50) = 8. It also moves up to stay above the bottom inset: with a height of
  // 800, an inset of 34 and a menu 112 high, the top is at most 646.
  const place = anchor &&
    size && {
      left: Math.max(margin, anchor.right - size.width),
      top: Math.min(anchor.top, height - bottom - margin - size.height),
      opacity: 1,
    };
  return (
    <Sheet
      label={label}
      onClose={onClose}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={place}
    >
      {items.map(({ text, onPress, disabled }) => (
        <Touchable
          key={text}
          accessibilityRole="menuitem"
          disabled={disabled}
          style={styles.item}
          onPress={() => {
            // Closes the menu first, whichever item is chosen, as the action may open a dialog.
            onClose();
            onPress();
          }}
        >
          <Body style={disabled && styles.disabled}>{text}</Body>
        </Touchable>
      ))}
    </Sheet>
  );
}

/**
 * Starts out transparent instead of unmounted, because only a mounted menu gets the layout event
 * that tells its size.
 */
const Sheet = styled(MenuLayer, {
  position: 'absolute',
  opacity: 0,
  paddingVertical: 8,
  borderRadius: 8,
  backgroundColor: theme.colors.cardViewColor,
  boxShadow: '0 2px 12px rgba(0, 0, 0, 0.3)',
});

const styles = StyleSheet.create({
  item: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 20 },
  disabled: { opacity: 0.38 },
});
