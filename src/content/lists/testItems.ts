import type { ContentItem } from '@/config/contentItem';
import { parseContentItem } from '../loading/parseContentItem';

export const device = { brand: 'Orbelin', model: 'Nova 9', deviceName: 'Mine' };

/** For tests. The content server takes ratings for the ids "wet", "frozen" and "travel". */
export const testItem = (type: ContentItem['type'], id: string, fields: Partial<ContentItem> = {}) =>
  ({
    ...parseContentItem({ contentItem: { type } as never, device }),
    id,
    title: `About ${id}`,
    url: `https://guides.example/${id}`,
    contentProvider: { id: 'provider' },
    ...fields,
  }) as ContentItem;

/** The device tab, in which content opens. */
export const inDeviceTab = { registered: true, via: 'DeviceStackNavigator' } as const;
