import { useCallback, useEffect, useState } from 'react';
import type { Category } from '@/config/backupCategories';
import { whiteLabelConfiguration } from '@/config/whiteLabelConfiguration';
import { type AskForAllFiles, CategoryItem } from './CategoryItem';

interface CategoriesSectionProps {
  /** Hears the bytes that wait in the selected categories. */
  onChange: (bytes: number) => void;
  askForAllFiles: AskForAllFiles;
}

export function CategoriesSection({ onChange, askForAllFiles }: CategoriesSectionProps) {
  const [shares, setShares] = useState<Partial<Record<Category, number>>>({});
  const setShare = useCallback(
    (category: Category, bytes: number) => setShares((others) => ({ ...others, [category]: bytes })),
    [],
  );
  const total = Object.values(shares).reduce((sum, bytes) => sum + bytes, 0);
  useEffect(() => onChange(total), [onChange, total]);

  return whiteLabelConfiguration.extrasBackupCategoriesEnabled.map((category) => (
    <CategoryItem
      key={category}
      category={category}
      onSelectedSizeChange={setShare}
      askForAllFiles={askForAllFiles}
    />
  ));
}
