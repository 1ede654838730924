import { storageKeys } from '@/config/storageKeys';
import { isBoolean, isNumber } from '../helpers/json';
import { getJson } from './storedJson';
import { storeValue } from './storedValues';

/** What is kept about the card that announces the backup widget: whether the user has seen it, and since when it exists. */
const widgetAnnouncement = {
  isWidgetShown: (): Promise<boolean> => getJson(storageKeys.widgetAnnouncementShown, isBoolean, false),
  setWidgetShown: (isShown: boolean) =>
    storeValue(storageKeys.widgetAnnouncementShown, JSON.stringify(isShown)),
  getWidgetAddedTimestamp: () => getJson(storageKeys.widgetAnnouncementAddedTime, isNumber, undefined),
  setWidgetAddedTimestamp: (time: number) =>
    storeValue(storageKeys.widgetAnnouncementAddedTime, JSON.stringify(time)),
};

export const StorageAndTimestampFeatureAnnouncementWidgetPersistence = () => widgetAnnouncement;
