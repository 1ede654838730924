import { storageKeys } from '@/config/storageKeys';
import { getValue, storeValue } from '@/services/storage/storedValues';

/** What is kept about the card that announces the backup widget: whether the user has seen it, and since when it exists. */
const widgetAnnouncement = {
  async isWidgetShown(): Promise<boolean> {
    return JSON.parse((await getValue(storageKeys.widgetAnnouncementShown)) ?? 'false');
  },
  setWidgetShown: (isShown: boolean) =>
    storeValue(storageKeys.widgetAnnouncementShown, JSON.stringify(isShown)),
  async getWidgetAddedTimestamp(): Promise<number | undefined> {
    const stored = await getValue(storageKeys.widgetAnnouncementAddedTime);
    return stored === null ? undefined : JSON.parse(stored);
  },
  setWidgetAddedTimestamp: (time: number) =>
    storeValue(storageKeys.widgetAnnouncementAddedTime, JSON.stringify(time)),
};

export const StorageAndTimestampFeatureAnnouncementWidgetPersistence = () => widgetAnnouncement;
