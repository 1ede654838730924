import type { ContentCategoryType } from '@/config/contentItem';

export const ContentCategory = {
  MANUALS: { type: 'user-manual' },
  VIDEOS: { type: 'video' },
  HOWTO: { type: 'how-to' },
  TROUBLESHOOTING: { type: 'troubleshooting' },
  LIFESTYLE: { type: 'lifestyle' },
  TUTORIAL: { type: 'tutorial' },
} as const;

export type ContentCategoryName = keyof typeof ContentCategory;

const nameByType = Object.fromEntries(
  Object.entries(ContentCategory).map(([name, { type }]) => [type, name]),
) as Record<ContentCategoryType, ContentCategoryName>;

/** The name under which analytics knows a category; also for one that was read from storage. */
export const contentCategoryName = ({ type }: { type: ContentCategoryType }): ContentCategoryName =>
  nameByType[type];
