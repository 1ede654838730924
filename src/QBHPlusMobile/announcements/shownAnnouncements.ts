import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';
import type { FeatureAnnouncement } from './featureAnnouncements';

const storageKey = ({ id }: FeatureAnnouncement) => storageKeys.shownFeatureAnnouncement + id;

export const storeAnnouncementShown = (announcement: FeatureAnnouncement) =>
  storeValue(storageKey(announcement), 'true');

const getAnnouncementShown = async (announcement: FeatureAnnouncement) =>
  (await getValue(storageKey(announcement))) === 'true';

export async function clearAnnouncementsShown(announcements: readonly FeatureAnnouncement[]): Promise<void> {
  await Promise.all(announcements.map((announcement) => storeValue(storageKey(announcement), null)));
}

export async function unshownAnnouncements(announcements: readonly FeatureAnnouncement[]) {
  const shown = await Promise.all(announcements.map(getAnnouncementShown));
  return announcements.filter((_, index) => !shown[index]);
}
