/*
 * Looks up one category and its devices in the store, recomputing when either list or the id
 * changes.
 */
import { useMemo } from 'react';
import { useAppSelector } from '@/services/appStore';
import { selectCategories, selectDevices } from '../selectors';
import { devicesOf } from './useCategorySections';

/** A category, and its devices by nickname. */
export function useCategoryData(categoryId: string) {
  const { categories } = useAppSelector(selectCategories);
  const { devices } = useAppSelector(selectDevices);
  return useMemo(() => {
    if (!categoryId) console.error('Category id is undefined');
    // An unknown id gives no category, and devicesOf then returns the devices that have no type.
    const category = categories.find((candidate) => candidate.categoryId === categoryId);
    // Sorting in place is fine here, because filter has made a new array and the store's stays as
    // it was.
    return {
      category,
      devices: devicesOf(category, devices).sort((one, other) => one.nickName.localeCompare(other.nickName)),
    };
  }, [categories, devices, categoryId]);
}
