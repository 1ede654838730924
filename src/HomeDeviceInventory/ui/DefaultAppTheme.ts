import { inventoryThemeSubset } from '@/ui/theme/colorTokens';

/** For the few views that look the same for every tenant. */
export const DefaultAppTheme = {
  ...inventoryThemeSubset,
  colors: {
    ...inventoryThemeSubset.colors,
    borderPrimaryLight: '#D6E8F4',
    error: '#b90000',
    iconSecondary: '#3C4D6A',
    textNeutral: '#333333',
  },
};
