/** Each member's value is its name. */
const enumeration = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Member in Name]: Member };

/**
 * The names are sent to the server as they stand, so renaming a member changes the request.
 */
export const ContentRequestCategory = enumeration(
  'LIFESTYLE',
  'MANUALS',
  'OTHER',
  'VIDEOS',
  'HOW_TO',
  'TROUBLESHOOTING',
);
/**
 * Shares its name with the constant above, so that one import brings both the values and the type.
 * As each key equals its value, the union of the keys is also the union of the values.
 */
export type ContentRequestCategory = keyof typeof ContentRequestCategory;

export const ContentItemFeedbackCategory = enumeration('INACCURATE', 'IRRELEVANT', 'OTHER', 'OUTDATED');
export type ContentItemFeedbackCategory = keyof typeof ContentItemFeedbackCategory;

export const Sentiment = enumeration('NEGATIVE', 'POSITIVE');
export type Sentiment = keyof typeof Sentiment;

/**
 * The gateways send these as platformType.
 */
export const Platform = enumeration('ANDROID', 'IOS');
export type Platform = keyof typeof Platform;

/**
 * 'UNKNOWN' has to stay in each sub-category enumeration, since subCategoryOf falls back on it. A
 * name that isn't listed here, say 'WARRANTY', becomes 'UNKNOWN' instead of making the item fail.
 */
export const LinkedManualContentItemSubCategory = enumeration(
  'ENERGY_GUIDE',
  'QUICK_START_GUIDE',
  'USER_GUIDE',
  'UNKNOWN',
);
export type LinkedManualContentItemSubCategory = keyof typeof LinkedManualContentItemSubCategory;

/**
 * Serves in both directions: the server's names are checked against it when items are built, and a
 * member can be sent as the filter of a content search.
 */
export const KorvelHowToContentItemSubCategory = enumeration(
  'ACCOUNT_MANAGEMENT',
  'ALERTS_AND_NOTIFICATIONS',
  'AUDIO',
  'AUTOMATION',
  'COMMUNICATIONS',
  'CONNECTED_SERVICES',
  'CONNECTIVITY',
  'DATA_MANAGEMENT',
  'DISPLAY_AND_VISUALS',
  'GETTING_STARTED',
  'SETTINGS',
  'VOICE_ASSISTANT',
  'UNKNOWN',
);
export type KorvelHowToContentItemSubCategory = keyof typeof KorvelHowToContentItemSubCategory;

/**
 * Shared by the lifestyle, video and how-to enumerations below, so a change here reaches all
 * three. Without "as const" the elements would be plain strings, and the derived types would widen
 * from these names to any string.
 */
const linkedTopics = [
  'BUSINESS',
  'CYBER_SECURITY',
  'EDUCATION',
  'ENVIRONMENTAL',
  'FAMILY',
  'FAQ',
  'FASHION',
  'FINANCE',
  'FITNESS',
  'GAMING',
  'GARDENING',
  'HOME_DECOR',
  'HOW_TO',
  'MAINTENANCE',
  'MOVIES',
  'MUSIC',
  'PETS',
  'PHOTOGRAPHY',
  'REVIEW',
  'ROUTINES',
  'SETTINGS',
  'SETUP',
  'SKILLS',
  'SOCIAL_MEDIA',
  'SPORTS',
  'TECHNOLOGY',
  'TRAVEL',
  'TROUBLESHOOTING',
  'VIDEO_PRODUCTION',
  'VOICE_ASSISTANT',
  'UNKNOWN',
] as const;

/**
 * Each of the three gets an object and a type of its own, though the types are the same union, so
 * the compiler accepts one in place of another.
 */
export const LinkedLifestyleContentItemSubCategory = enumeration(...linkedTopics);
export type LinkedLifestyleContentItemSubCategory = keyof typeof LinkedLifestyleContentItemSubCategory;

export const LinkedVideoContentItemSubCategory = enumeration(...linkedTopics);
export type LinkedVideoContentItemSubCategory = keyof typeof LinkedVideoContentItemSubCategory;

export const LinkedHowToContentItemSubCategory = enumeration(...linkedTopics);
export type LinkedHowToContentItemSubCategory = keyof typeof LinkedHowToContentItemSubCategory;
