/*
 * Lists the tenant's categories as rows and adds up the bytes that wait in the ticked ones. The
 * rows own their selection and size and report both upwards; the sum is derived from the two maps
 * while rendering and handed to the parent in an effect.
 */
import { useCallback, useEffect, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import type { AskForAllFiles } from '../../permissions/categoryPermissions';
import { CategoryItem } from './CategoryItem';

interface CategoriesSectionProps {
  /** Hears the bytes that wait in the selected categories. */
  onChange: (bytes: number) => void;
  askForAllFiles: AskForAllFiles;
}

function useByCategory<Value>() {
  // Empty until the rows have reported, so readers must expect undefined.
  const [values, setValues] = useState<Partial<Record<Category, Value>>>({});
  // The update builds on the previous map, because several rows report in the same pass and would
  // otherwise overwrite each other. The function keeps its identity, so the rows' effects don't
  // run again with each render.
  const set = useCallback(
    (category: Category, value: Value) => setValues((others) => ({ ...others, [category]: value })),
    [],
  );
  return [values, set] as const;
}

export function CategoriesSection({ onChange, askForAllFiles }: CategoriesSectionProps) {
  const categories = whiteLabelConfiguration.extrasBackupCategoriesEnabled;
  const [selection, onSelectionChange] = useByCategory<boolean>();
  const [sizes, onSizeChange] = useByCategory<number>();
  // With photos ticked at 300 bytes, videos unticked at 500 and music ticked but not yet measured,
  // the total is 300.
  const total = categories.reduce(
    (sum, category) => sum + (selection[category] ? (sizes[category] ?? 0) : 0),
    0,
  );
  useEffect(() => onChange(total), [onChange, total]);

  return categories.map((category) => (
    <CategoryItem
      key={category}
      category={category}
      onSelectionChange={onSelectionChange}
      onSizeChange={onSizeChange}
      askForAllFiles={askForAllFiles}
    />
  ));
}
