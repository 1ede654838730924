/*
 * A button with three dots that opens a small menu for renaming or deleting a device. Pressing it
 * measures where the button is in the window and mounts the popup, which stays invisible until the
 * measurement arrives. What the two items do is left to the caller.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useRef, useState } from 'react';
import { type HostInstance, type StyleProp, View, type ViewStyle } from 'react-native';
import { localize } from '@/localization/localize';
import { Touchable } from '@/ui/accessibility/Touchable';
import { lineIcon } from '@/ui/icons/icon';
import { type Anchor, PopupMenu } from './PopupMenu';

const Dots = lineIcon(EllipsisVertical);

interface ContextMenuProps {
  /** Tells the buttons of several devices apart for the screen reader. */
  deviceName?: string;
  buttonFill: string;
  style?: StyleProp<ViewStyle>;
  onRename: () => void;
  onDelete: () => void;
  renameDisabled?: boolean;
  deleteDisabled: boolean;
}

export function ContextMenu({ deviceName, buttonFill, style, ...menu }: ContextMenuProps) {
  const button = useRef<HostInstance>(null);
  const [isOpen, setOpen] = useState(false);
  const [anchor, setAnchor] = useState<Anchor>();
  // Without a device name this is just "More options"; with the name "Lamp" it is "More options,
  // Lamp".
  const label = [localize('LABEL')('More options'), deviceName].filter(Boolean).join(', ');

  function open() {
    // The button may have moved since the last time, for example by scrolling, so the old place is
    // forgotten before measuring.
    setAnchor(undefined);
    // The answer comes through a callback. The popup lines up with the right edge: a button at x =
    // 300 that is 32 wide gives 332.
    button.current?.measureInWindow((x, y, width) => setAnchor({ right: x + width, top: y }));
    setOpen(true);
  }

  // `collapsable={false}` keeps Android from flattening this view away, which would leave nothing
  // to measure.
  return (
    <View ref={button} collapsable={false} style={style}>
      <Touchable accessibilityLabel={label} aria-expanded={isOpen} onPress={open}>
        <Dots width={32} height={32} fill={buttonFill} />
      </Touchable>
      {isOpen && (
        <PopupMenu
          label={label}
          anchor={anchor}
          onClose={() => setOpen(false)}
          items={[
            {
              text: localize('TITLE')('Rename Device'),
              onPress: menu.onRename,
              disabled: menu.renameDisabled,
            },
            {
              text: localize('LABEL')('Delete Device'),
              onPress: menu.onDelete,
              disabled: menu.deleteDisabled,
            },
          ]}
        />
      )}
    </View>
  );
}
