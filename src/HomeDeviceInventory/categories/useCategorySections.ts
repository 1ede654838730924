/*
 * Counts the devices of each category and splits the categories into two sections. The list is
 * sorted before it is split, so both sections keep the order. The matching rule is exported, so
 * that a category's own page lists the same devices that are counted here.
 */
import { useMemo } from 'react';
import { useAppSelector } from '@/services/appStore';
import type { InventoryCategory, InventoryDevice } from '../records';
import { selectCategories, selectDevices } from '../selectors';

export interface CategoryEntry extends InventoryCategory {
  totalDevices: number;
}

/**
 * Null and undefined count as the same missing type, so an absent category matches the devices
 * without one.
 */
export const devicesOf = (category: InventoryCategory | undefined, devices: readonly InventoryDevice[]) =>
  devices.filter(({ deviceTypeId }) => (deviceTypeId ?? null) === (category?.contentDeviceType ?? null));

const mapCategoryToDevices = (
  category: InventoryCategory,
  devices: readonly InventoryDevice[],
): CategoryEntry => ({ ...category, totalDevices: devicesOf(category, devices).length });

const isDefault = ({ defaults }: InventoryCategory) => defaults === 'Y';

export type Sections = Record<'primaryCategories' | 'secondaryCategories', CategoryEntry[]>;

function sectionReducer(sections: Sections, entry: CategoryEntry): Sections {
  // A default category stays primary with no devices; another one needs at least one.
  const isPrimary = isDefault(entry) || entry.totalDevices > 0;
  sections[isPrimary ? 'primaryCategories' : 'secondaryCategories'].push(entry);
  return sections;
}

/** Primary are the categories in use, then the default ones; each part by name. */
export function useCategorySections(): Sections {
  const { categories } = useAppSelector(selectCategories);
  const { devices } = useAppSelector(selectDevices);
  // False sorts before true, so a non-default category with one device precedes a default with
  // five. The map makes a new array, which keeps the sort off the store's list, and the reducer
  // pushes into arrays created afresh for each run.
  return useMemo(
    () =>
      categories
        .map((category) => mapCategoryToDevices(category, devices))
        .sort(
          (one, other) =>
            Number(isDefault(one)) - Number(isDefault(other)) || one.name.localeCompare(other.name),
        )
        .reduce(sectionReducer, { primaryCategories: [], secondaryCategories: [] }),
    [categories, devices],
  );
}
