/*
 * Draws a round plus button that adds a device straight from a category, with no form. The
 * category supplies both the nickname and the device type, and the store supplies the inventory.
 */
import Plus from 'lucide-react-native/icons/plus';
import type { StyleProp, ViewStyle } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/services/appStore';
import { Touchable } from '@/ui/accessibility/Touchable';
import { styled, theme } from '@/ui/theme/styled';
import { AddDevice } from '../actions';
import { CatalogSource, type InventoryCategory } from '../records';
import { selectLoadingState, selectUserData } from '../selectors';
import { themedIcon } from '../ui/themedIcon';

const PlusIcon = themedIcon(Plus, 'textInverted');

/** Adds one device of the category. It lies over its card, not in it: a button can't hold another. */
export function QuickAddButton({
  category,
  style,
}: {
  category: InventoryCategory;
  /**
   * Must carry the offsets: the circle is positioned absolutely and sets none itself.
   */
  style: StyleProp<ViewStyle>;
}) {
  const dispatch = useAppDispatch();
  // Disables the button while the store is loading, so a second tap can't dispatch another add
  // meanwhile.
  const { loading } = useAppSelector(selectLoadingState);
  // The default covers an undefined id, but a null would pass through.
  const { inventoryId = 0 } = useAppSelector(selectUserData);
  // The nickname is the category's singular name, which the label uses too: "Add Desktop" for
  // Desktops.
  const { singleValue: nickName, contentDeviceType: deviceTypeId } = category;
  const device = { inventoryId, nickName, deviceTypeId, catalogSource: CatalogSource.User };
  const addQuickDevice = () => dispatch(AddDevice({ device, quickAdd: true }));
  return (
    <Circle accessibilityLabel={`Add ${nickName}`} disabled={loading} onPress={addQuickDevice} style={style}>
      <PlusIcon width={20} height={20} />
    </Circle>
  );
}

const Circle = styled(Touchable, {
  position: 'absolute',
  width: 32,
  height: 32,
  borderRadius: 16,
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: theme.colors.primary,
});
