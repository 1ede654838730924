/*
 * Draws a device as a card with the picture of its category, its name and its model. It reacts in
 * three places: the card reports the device's id, the model asks for an edit, and the menu button
 * hands on its own position together with the device. `cardDisabled` fades the card and turns off
 * all three.
 */
import EllipsisVertical from 'lucide-react-native/icons/ellipsis-vertical';
import { useRef } from 'react';
import { type HostInstance, Pressable, View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';
import { CategoryIcons, IconPlace } from '../pictures/CategoryIcons';
import type { InventoryDevice } from '../records';
import { BodyText, Heading2Text } from '../ui/texts';
import { themedIcon } from '../ui/themedIcon';
import { tintedCard } from './CategoryCard';
import type { Position } from './DeviceContextMenu';

interface DeviceCardProps {
  device: InventoryDevice;
  /** The image name of its category. */
  categorySvg: string;
  /** Gets the button's place in the window, wherever the list has scrolled to. */
  onMenuPress: (position: Position, device: InventoryDevice) => void;
  cardDisabled?: boolean;
  /**
   * Without it a press on the card has no effect, and the cursor doesn't show a pointer.
   */
  onCardPress?: (id: number) => void;
  /** A press on the model. */
  onEditDevice?: () => void;
}

/**
 * Made once outside the component, so React sees the same type at each render and keeps the icon
 * mounted.
 */
const Dots = themedIcon(EllipsisVertical, 'borderNeutral');

export function DeviceCard({
  device,
  categorySvg,
  cardDisabled,
  onMenuPress,
  onCardPress,
  onEditDevice,
}: DeviceCardProps) {
  // Needed to measure the button at the moment of the press. The result comes in a callback, and
  // if the button is gone by then nothing is measured.
  const button = useRef<HostInstance>(null);
  return (
    // No button itself: it holds one.
    <Card
      accessible={false}
      tabIndex={-1}
      disabled={cardDisabled}
      onPress={() => onCardPress?.(device.id)}
      style={{ opacity: cardDisabled ? 0.5 : 1, cursor: onCardPress ? 'pointer' : 'auto' }}
    >
      <IconPlace testID="device-card-icon">
        <CategoryIcons iconname={categorySvg} />
      </IconPlace>
      <Names>
        <Heading2Text>{device.nickName}</Heading2Text>
        <Model onPress={cardDisabled ? undefined : onEditDevice}>{device.model ?? ''}</Model>
      </Names>
      <MenuButton
        ref={button}
        disabled={cardDisabled}
        testID="device-card-contextual-menu-button"
        accessibilityLabel={`Options for ${device.nickName}`}
        onPress={() => button.current?.measureInWindow((x, y) => onMenuPress({ x, y }, device))}
      >
        <Dots />
      </MenuButton>
    </Card>
  );
}

const Card = styled(Pressable, {
  ...tintedCard,
  minHeight: 108,
  marginHorizontal: 16,
  marginVertical: 8,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 16,
});
/**
 * Takes all the width between picture and menu button, which keeps the button at the right edge
 * however short the name is.
 */
const Names = styled(View, { flex: 1, gap: 4 });
const Model = styled(BodyText, { fontSize: 14, fontWeight: '600', color: theme.colors.primaryMain });
/**
 * Holds the button at the top, while the row centres its other parts.
 */
const MenuButton = styled(Touchable, { alignSelf: 'flex-start' });
