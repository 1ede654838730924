import { storageKeys } from '@/config/storageKeys';
import { isNumber } from '../helpers/json';
import { getFlag, getJson } from './storedJson';
import { storeValue } from './storedValues';

/** What is kept about the card that announces the backup widget: whether the user has seen it, and since when it exists. */
const widgetAnnouncement = {
  isWidgetShown: (): Promise<boolean> => getFlag(storageKeys.FEATURE_ANNOUNCEMENT_WIDGET_SHOWN),
  setWidgetShown: (isShown: boolean) =>
    storeValue(storageKeys.FEATURE_ANNOUNCEMENT_WIDGET_SHOWN, JSON.stringify(isShown)),
  getWidgetAddedTimestamp: () =>
    getJson(storageKeys.FEATURE_ANNOUNCEMENT_WIDGET_ADDED_TIME, isNumber, undefined),
  setWidgetAddedTimestamp: (time: number) =>
    storeValue(storageKeys.FEATURE_ANNOUNCEMENT_WIDGET_ADDED_TIME, JSON.stringify(time)),
};

export const StorageAndTimestampFeatureAnnouncementWidgetPersistence = () => widgetAnnouncement;
