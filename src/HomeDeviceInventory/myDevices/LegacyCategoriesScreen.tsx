/*
 * Connects the category view to its data: it sets up the inventory, gathers the sections and the
 * load status, and opens the devices of a category when its card is pressed.
 */
import { useAppNavigation } from '@/services/navigation/useAppNavigation';
import { LegacyCategories } from '../categories/LegacyCategories';
import { useCategorySections } from '../categories/useCategorySections';
import { useInventorySetup } from '../embedding/useInventorySetup';
import { useDeviceListStatus } from '../ui/LoadFailure';

/** "My Devices" for plans without a device search: the devices by category. */
export function LegacyCategoriesScreen() {
  useInventorySetup();
  const { navigate } = useAppNavigation();
  const sections = useCategorySections();
  // Follows the categories as well as the device types, since the view is built from both.
  const status = useDeviceListStatus(['GET_CATEGORIES', 'GET_DEVICE_TYPES']);
  return (
    <LegacyCategories
      {...sections}
      status={status}
      onCardPress={({ categoryId, name }) => navigate('CategoryDevices', { categoryId, headerTitle: name })}
    />
  );
}
