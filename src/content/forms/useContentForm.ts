import { useMemo, useState } from 'react';

/** Ticked categories and a comment. The categories keep the form's order, whatever the order of the taps. */
export function useContentForm<Key extends string>({
  initialCategorySelection,
}: {
  initialCategorySelection: Record<Key, boolean>;
}) {
  const [selection, setSelection] = useState(initialCategorySelection);
  const [comments, setComments] = useState('');
  return {
    isCategorySelected: (category: Key) => selection[category],
    toggleCategory: ({ category, isSelected }: { category: Key; isSelected: boolean }) =>
      setSelection((earlier) => ({ ...earlier, [category]: isSelected })),
    selectedCategories: useMemo(
      () => (Object.keys(selection) as Key[]).filter((key) => selection[key]),
      [selection],
    ),
    comments,
    setComments,
  };
}
