/*
 * Lists which kinds of data each platform backs up and restores, and filters messages and calls
 * out of such a list.
 */
import { selectByPlatform } from '@/platform/operatingSystem';

/** The kinds of phone data that the cloud backup knows. */
export const Category = {
  CONTACT: 'CONTACT',
  PHOTO: 'PHOTO',
  VIDEO: 'VIDEO',
  CALL_LOG: 'CALL_LOG',
  DOCUMENT: 'DOCUMENT',
  MESSAGE: 'MESSAGE',
  MUSIC: 'MUSIC',
} as const;

export type Category = keyof typeof Category;

const { CONTACT, PHOTO, VIDEO, CALL_LOG, DOCUMENT, MESSAGE, MUSIC } = Category;

export const BackupCategories = selectByPlatform<readonly Category[]>({
  android: [CONTACT, CALL_LOG, DOCUMENT, MESSAGE, MUSIC, PHOTO, VIDEO],
  ios: [CONTACT, PHOTO, VIDEO],
});

export const BackupMediaCategories = selectByPlatform<readonly Category[]>({
  android: [DOCUMENT, MUSIC, PHOTO, VIDEO],
  ios: [PHOTO, VIDEO],
});

/**
 * Contacts are missing on both platforms, although BackupCategories has them.
 */
export const RestoreCategories = selectByPlatform<readonly Category[]>({
  android: [DOCUMENT, CALL_LOG, PHOTO, VIDEO, MESSAGE, MUSIC],
  ios: [PHOTO, VIDEO],
});

/**
 * Returns a new list in the old order. Android's seven backup categories shrink to five; the
 * iPhone lists come out with the same entries.
 */
export const withoutMessagesAndCalls = (categories: readonly Category[]): readonly Category[] =>
  categories.filter((category) => category !== MESSAGE && category !== CALL_LOG);
