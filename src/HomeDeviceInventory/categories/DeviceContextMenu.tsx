import { useRef } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { ModalWindow } from '@/ui/modal/ModalWindow';
import { OutsideArea } from '@/ui/modal/OutsideArea';
import { useDimensions } from '@/ui/modal/useDimensions';
import { useDismissByBack } from '@/ui/modal/useDismissByBack';
import { useModalFocus } from '@/ui/modal/useModalFocus';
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
  const layer = useRef<HostInstance>(null);
  const menu = useRef<HostInstance>(null);
  useModalFocus(layer, menu, true, onPressOutside);
  useDismissByBack(true, onPressOutside);
  const place = { left: within(x - 125, size.width, width), top: within(y + 28, size.height, height) };
  return (
    <View ref={layer} role="dialog" aria-label="Options" style={StyleSheet.absoluteFill}>
      <OutsideArea onPress={onPressOutside} />
      <Menu
        ref={menu}
        tabIndex={-1}
        accessibilityRole="menu"
        testID="device-card-contextual-menu"
        style={place}
      >
        <Entry accessibilityRole="menuitem" onPress={onPressEdit}>
          <BodyText>{texts.edit}</BodyText>
        </Entry>
        <Entry accessibilityRole="menuitem" onPress={onPressDelete}>
          <BodyText>{texts.remove}</BodyText>
        </Entry>
      </Menu>
    </View>
  );
}

const Menu = styled(View, {
  position: 'absolute',
  width: size.width,
  minHeight: size.height,
  justifyContent: 'center',
  borderRadius: 8,
  backgroundColor: theme.colors.backgroundNeutral,
  boxShadow: '0px 4px 12px rgba(0, 0, 0, 0.3)',
});
const Entry = styled(Touchable, { minHeight: 48, paddingHorizontal: 16, justifyContent: 'center' });
