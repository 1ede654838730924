/*
 * Remembers in storage which announcements have been shown, with one flag for each. Storing sets
 * the flag, clearing writes null over it, and the query for unshown ones keeps those whose flag
 * isn't set.
 */
import { type StorageKey, storageKeys } from '@/config/storageKeys';
import { getFlag } from '@/services/storage/storedJson';
import { storeValue } from '@/services/storage/storedValues';
import type { FeatureAnnouncement } from './featureAnnouncements';

/**
 * The id follows the prefix directly, so an announcement whose id changes counts as new.
 */
const storageKey = ({ id }: FeatureAnnouncement): StorageKey =>
  `${storageKeys.shownFeatureAnnouncement}${id}`;

export const storeAnnouncementShown = (announcement: FeatureAnnouncement) =>
  storeValue(storageKey(announcement), 'true');

const getAnnouncementShown = (announcement: FeatureAnnouncement) => getFlag(storageKey(announcement));

/** @offered An announcement shows once, and stays away. */
export async function clearAnnouncementsShown(announcements: readonly FeatureAnnouncement[]): Promise<void> {
  await Promise.all(announcements.map((announcement) => storeValue(storageKey(announcement), null)));
}

export const unshownAnnouncements = (announcements: readonly FeatureAnnouncement[]) =>
  filterAsync(announcements, async (announcement) => !(await getAnnouncementShown(announcement)));

/** Tests all items at once, and keeps their order. */
async function filterAsync<Item>(items: readonly Item[], test: (item: Item) => Promise<boolean>) {
  // The answers come in the order of the items, so an index pairs the two. A single failed read
  // rejects the whole call.
  const passed = await Promise.all(items.map(test));
  return items.filter((_, index) => passed[index]);
}
