/*
 * Shows a two-entry menu near the button that opened it. The outer component opens the modal
 * window, and Layer, inside it, reads the window's size, clamps the menu's corner and draws the
 * entries. Back, the modal's dismissal and the menu's own close share one callback. An entry just
 * reports its press, so closing the menu afterwards is up to the caller.
 */
import { Touchable } from '@/ui/accessibility/Touchable';
import { MenuLayer } from '@/ui/modal/MenuLayer';
import { ModalWindow } from '@/ui/modal/ModalWindow';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { useDimensions } from '@/ui/screen/useDimensions';
import { styled, theme } from '@/ui/theme/styled';
import { BodyText } from '../ui/texts';

const texts = { edit: 'Make Changes', remove: 'Remove Device' };

export interface Position {
  x: number;
  y: number;
}

interface DeviceContextMenuProps {
  /** In the window. */
  buttonPosition: Position;
  onPressEdit: () => void;
  onPressDelete: () => void;
  onPressOutside: () => void;
}

const size = { width: 146, height: 112 };
const edge = 8;

/**
 * Keeps a margin of 8 at both ends. At width 400 and x 380, left is min(255, 400 - 146 - 8) = 246.
 * In a room too small for both margins the outer max wins and the menu starts at 8.
 */
const within = (start: number, length: number, room: number) =>
  Math.max(edge, Math.min(start, room - length - edge));

export const DeviceContextMenu = (menu: DeviceContextMenuProps) => (
  <ModalWindow isOpen onDismiss={menu.onPressOutside}>
    <Layer {...menu} />
  </ModalWindow>
);

function Layer({
  buttonPosition: { x, y },
  onPressEdit,
  onPressDelete,
  onPressOutside,
}: DeviceContextMenuProps) {
  const { width, height } = useDimensions().window;

  useDismissByBack(true, onPressOutside);
  const place = { left: within(x - 125, size.width, width), top: within(y + 28, size.height, height) };
  return (
    <Menu label="Options" onClose={onPressOutside} testID="device-card-contextual-menu" style={place}>
      <Entry accessibilityRole="menuitem" onPress={onPressEdit}>
        <BodyText>{texts.edit}</BodyText>
      </Entry>
      <Entry accessibilityRole="menuitem" onPress={onPressDelete}>
        <BodyText>{texts.remove}</BodyText>
      </Entry>
    </Menu>
  );
}

const Menu = styled(MenuLayer, {
  position: 'absolute',
  width: size.width,
  minHeight: size.height,
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: theme.colors.backgroundNeutral,
  boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.3)',
});
const Entry = styled(Touchable, { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' });
