import type { Category } from '@/config/backupCategories';

/** What the cloud last said of each category: shown at the next visit, until it has answered again. */
export const keptSizes = new Map<Category, number>();
