import { useMemo } from 'react';
import { useAppSelector } from '@/services/appStore';
import type { InventoryCategory, InventoryDevice } from '../records';
import { selectCategories, selectDevices } from '../selectors';

export interface CategoryEntry extends InventoryCategory {
  totalDevices: number;
}

export const devicesOf = (category: InventoryCategory | undefined, devices: readonly InventoryDevice[]) =>
  devices.filter(({ deviceTypeId }) => (deviceTypeId ?? null) === (category?.contentDeviceType ?? null));

const mapCategoryToDevices = (
  category: InventoryCategory,
  devices: readonly InventoryDevice[],
): CategoryEntry => ({ ...category, totalDevices: devicesOf(category, devices).length });

const isDefault = ({ defaults }: InventoryCategory) => defaults === 'Y';
const isPrimary = (entry: CategoryEntry) => isDefault(entry) || entry.totalDevices > 0;

/** Primary are the categories in use, then the default ones; each part by name. */
export function useCategorySections() {
  const { categories } = useAppSelector(selectCategories);
  const { devices } = useAppSelector(selectDevices);
  return useMemo(() => {
    const entries = categories
      .map((category) => mapCategoryToDevices(category, devices))
      .sort(
        (one, other) =>
          Number(isDefault(one)) - Number(isDefault(other)) || one.name.localeCompare(other.name),
      );
    return {
      primaryCategories: entries.filter(isPrimary),
      secondaryCategories: entries.filter((entry) => !isPrimary(entry)),
    };
  }, [categories, devices]);
}
