/*
 * Draws one home device as a pressable row with its category picture, nickname and make and model,
 * and hands the whole device back on a press.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/accessibility/Touchable';
import { makeAndModel } from '@/ui/text/makeAndModel';
import { styled, theme } from '@/ui/theme/styled';
import { CategoryImage } from '../pictures/CategoryImage';
import type { InventoryDevice } from '../records';
import { lightShadow } from '../ui/page';
import { BodyText, Heading2Text } from '../ui/texts';

export interface DeviceCardProps {
  device: InventoryDevice;
  onPress: (device: InventoryDevice) => void;
}

/**
 * memo compares the props shallowly, so a card is drawn again only when its device object or
 * onPress is a new one. A caller that passes a fresh arrow function on each render loses this.
 */
export const HomeDeviceCard = memo(({ device, onPress }: DeviceCardProps) => (
  <Row onPress={() => onPress(device)}>
    <CategoryImage imageReference={device.deviceType?.code} size={64} />
    <Names>
      <Heading2Text numberOfLines={1}>{device.nickName}</Heading2Text>
      <Model numberOfLines={2}>{makeAndModel(device)}</Model>
    </Names>
  </Row>
));

const Row = styled(Touchable, {
  ...lightShadow,
  minHeight: 96,
  marginHorizontal: 16,
  marginVertical: 4,
  flexDirection: 'row',
  alignItems: 'center',
  borderWidth: 1,
  borderRadius: 8,
  borderColor: theme.colors.borderPrimaryLight,
  backgroundColor: theme.colors.backgroundPrimaryLight,
});
/**
 * Takes the width the picture leaves, which gives the texts a bound at which numberOfLines can cut
 * them off.
 */
const Names = styled(View, { flex: 1, gap: 4, paddingRight: 12 });
const Model = styled(BodyText, { fontSize: 14, fontWeight: '500', color: theme.colors.linkTextColor });
